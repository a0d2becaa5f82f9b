/*
 * Builds a game in which parts are tried on a robot, one need in each round. SwitchOn sets up the
 * start, where the timeline pauses until the green button is pressed. TryParts then gives each
 * option a section in which its part is put on: a wrong one makes the robot set off in vain, a
 * right one leads on to the round's section of gladness. Parts, options and rounds are matched by
 * index throughout, and the controller gets section start times as the points to jump to.
 * Sections, parts and robot therefore have to exist before the controller is made, and the steps
 * that call it are added after.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Games.Challenge.Game515.Game_515_ChallangeController;
using static Tembra.Games.Challenge.Game515.RobotParts;

namespace Tembra.Games.Challenge.Game515;

/// <summary>
/// In the workshop, the child switches a robot on and tries parts on it until it can roll, see, lift and fly.
/// </summary>
public sealed class Game515Scene() : ChallengeScene(515, Setting.LunarWorkshop, new RobotNeeds(level: 1))
{
    /// <summary>
    /// Bring lets a part fly for this long and PutOn waits as long, so that the snap is heard when
    /// the part arrives.
    /// </summary>
    private const double FittingTime = 0.4;
    private const float PartSize = 0.85f;
    /// <summary>
    /// The green and the yellow button are both fitted to this, so that changing one for the other
    /// does not change the size.
    /// </summary>
    private const float ButtonSize = 2;
    private const float CardsX = 3.9f;
    private const float Lift = 0.7f;
    /// <summary>
    /// The robot's origin. Its parts are placed by their distance from this point, and flying is
    /// measured from it.
    /// </summary>
    private static readonly Vector2 Feet = new(-1.9f, -3.2f);

    private static readonly Sprite CardStand = Drawn.Sprite(
        "stand for cards",
        s =>
        {
            s.Shadow(0, 2, 74);
            s.Bold(Box(-9, -600, 18, 596, 5), Ink.Dusk.Light(0.4f), 4);
            s.Bold(Box(-52, -12, 104, 14, 6), Ink.Dusk.Light(0.3f), 4);
        }
    );

    /// <summary>At the corner of the speech bubble, while the robot waits for help.</summary>
    private static readonly Sprite Call = Drawn.Sprite(
        "call for help",
        s =>
        {
            s.Bold(Disc(0, 0, 27), Paints.Tangerine, 4);
            s.Line("M0-13V3", Ink.White, 8);
            s.Flat(Disc(0, 14, 4.5f), Ink.White);
        }
    );

    /// <summary>By challenge: where its first right answer lies, which is also what a skip chooses.</summary>
    private static readonly int[] RightPlaces = [0, 2, 1, 1, 2];

    /// <summary>What is said of the right parts that the lesson does not know.</summary>
    private static readonly Dictionary<object, Line> AlsoHelps = new()
    {
        [Tread] = new("This lets it roll, too.", "Con esto también puede rodar."),
        [Claw] = new("A claw can pick things up.", "Con una pinza puede recoger cosas."),
        [Pictures.Rocket] = new("A rocket lifts it up.", "El cohete lo hace subir."),
    };

    public override Sprite Icon => RobotArt.With(RoundCount, isHappy: true);

    /// <summary>Where either of two parts will do.</summary>
    private static readonly Line TwoHelp = new(
        "Two of these can help. Which one will you choose?",
        "Dos de estas cosas sirven. ¿Cuál quieres?"
    );

    protected override Line Story => new("Our robot is not finished yet!", "¡Nuestro robot aún no está terminado!");

    protected override Round Adapted(Round round, int challenge)
    {
        // Used both as the hint and as the reminder, as either right part, the rocket or the
        // lesson's own, fits this wording.
        Line flies = new("The robot needs something that goes up.", "El robot necesita algo que suba.");
        // The order of the answers matters. The first right one is what a skip chooses, so in the
        // flying round the skip uses the rocket and the host gives the rocket's line from
        // AlsoHelps. In the power round the cord is later known by its place, which depends on the
        // order of the wrong answers.
        return challenge switch
        {
            WheelsChallenge => Either([round.Right[0], Choices.Of(Tread)]),
            PowerChallenge => round with
            {
                Reminder = new("The robot needs something full of power.", "El robot necesita algo lleno de energía."),
                Wrong =
                [
                    Choices.Of(Pictures.Yarn) with
                    {
                        Naming = new("Yarn does not give it power.", "El estambre no le da energía."),
                    },
                    round.Wrong[0],
                ],
            },
            StonesChallenge => Either([round.Right[0], Choices.Of(Claw)]),
            FlyingChallenge => Either([Choices.Of(Pictures.Rocket), round.Right[0]]) with
            {
                Hint = flies,
                Reminder = flies,
            },
            _ => round,
        };

        // The second right part is added to the question as well as to the answers, so that the
        // child is not puzzled by two that fit.
        Round Either(Choice[] right) => round with { Question = round.Question + TwoHelp, Right = right };
    }

    protected override void Build(Stage stage)
    {
        var wishes = stage.Subjects(
            new()
            {
                On = Holders.SpeechBubble,
                Area = Bounds.Around(new Vector2(0.1f, 1.9f), new Vector2(3, 2.6f)),
                Motion = Motions.Bob,
            }
        );
        stage.Options(
            new()
            {
                OnHue = FrameShapes.Card,
                Size = new(2.2f),
                Layout = Layout.Column(CardsX, height: 7.6f, y: 0),
                RightAt = round => RightPlaces[round - 1],
                Input = () => new Game_515_InteractionManager(),
            }
        );
        // Each stand belongs to the group of its round and takes its fading from the right card,
        // so it comes and goes with the cards.
        foreach (var round in stage.Rounds)
            stage
                .Prop(CardStand, new Vector2(CardsX, -3.85f), parent: round.Group, order: -9)
                .Add(new FadesWith { Leader = round.Right.Object.Picture() });
        // Not a child of the robot, so it stays on the ground when the robot rises, and the ending
        // has to fade it by itself.
        var shadow = stage.Prop(Props.Shadow(200), Feet, order: -4);
        var robot = stage.Prop(Body.Resting(Posture.Floats), Feet);
        // The two clips differ only in length. R_Idle leads to no clip, which leaves the robot at
        // rest.
        robot.Add(
            new Animator
            {
                States = new AnimationSet()
                    .With(Tug("R_TrackCord", 2.2f), Tug("R_TwoWheelsCord", 1.4f))
                    .OnTrigger("R_Idle", null),
            }
        );
        // Makes the part a child of the robot, so that it moves along when the robot hops, tugs or
        // flies, and draws it in front of the body.
        SceneObject On(Sprite part, Vector2 place = default, float? size = null) =>
            stage.Prop(part, Feet + place, size, robot, order: 1);

        // Entry p of round r is the part for option p of that round. All are made now and kept out
        // of sight until the controller switches them on.
        var parts = stage.Each(round => new OppOptions([
            .. round.Options.Select(option => Fitted(round, option, On).Unseen().Hidden()),
        ]));
        // One section of gladness for each round, in the order of the rounds, since the controller
        // receives their start times as a plain list.
        var (waking, gladness) = (
            stage.Script.Section("the robot wakes"),
            stage.Each(round => round.Section("the part stays", game => game.CorrectAnswerFinished))
        );
        var (stonesRound, flyingRound) = (stage.Rounds[StonesChallenge - 1], stage.Rounds[FlyingChallenge - 1]);
        // Of the two mouths, only the sad one shows at first. TrackWheels is looked up by its
        // value, because RightPlaces fixes the place of the first right answer only, and the tread
        // is the second.
        var game = stage.Controller(
            new Game_515_ChallangeController
            {
                robot = robot,
                robotSmile = On(Mouth(isHappy: true)).Hidden(),
                robotSad = On(Mouth(isHappy: false)),
                leftHand = On(Knob, LeftArm, PartSize),
                prevBattery = On(stage.Rounds[PowerChallenge - 1].Lesson.Shown[0], Chest, PartSize).Hidden(),
                exclamation = stage.Prop(Call, new Vector2(-1.3f, 2.95f), order: 2).Unseen(),
                plug = stage.Prop(Tether, Feet - Vector2.UnitX * 2.8f, order: -3).Unseen(),
                stones =
                [
                    .. Enumerable
                        .Range(0, 2)
                        .Select(i =>
                            stage.Standing(
                                Pictures.Rock,
                                new Vector2(0.3f + i, -3.2f - 0.3f * i),
                                size: 1.1f,
                                stonesRound.Group
                            )
                        ),
                ],
                // A balloon in the room would point at its card.
                ballons = [],
                objToSelect = parts,
                TrackWheels = parts[0].answerOptions[
                    stage.Rounds[0].Options.FindIndex(option => option.Choice.Value == Tread)
                ],
                skipAnsId = RightPlaces,
                jumpTimeAfterCorrectAnswer = [.. gladness.Select(section => section.Start)],
                greenButton = PowerButton(stage),
                yellowButton = Controls.GreenButtonPressed.Fitted(ButtonSize, ButtonSize),
                buttonClick = Sounds.Click,
                startTime = waking.Start,
            }
        );
        // Before its round, an empty battery would ask for something else than the child is asked for.
        stage.Rounds[PowerChallenge - 1].Prepare(() => game.prevBattery.Active = true);

        // Which wheels the child chose is not known while the stage is built, so Fitted draws the
        // lifting parts with plain wheels. They are drawn again here, once the first round has
        // been played.
        stonesRound.Prepare(() =>
        {
            var rolling = game.TrackWheels.Active ? Tread : Pictures.Wheel;
            foreach (var (option, part) in stonesRound.Options.Zip(parts[stonesRound.Index].answerOptions))
                if (option.IsRight)
                    part.Picture().Sprite = Lifter((Thing)option.Choice.Value, rolling);
        });

        // The robot stands on this bar until a right part is on. It is behind the body, and both
        // the right answers and the skip hide it.
        var foot = stage.Prop(Bar, Feet, parent: robot, order: -1);
        SwitchOn(stage, game, waking);
        foreach (var round in stage.Rounds)
            TryParts(round, game, gladness[round.Index], wishes[round.Index][0], foot);
        // The last cards go first, to clear the stage. The robot then rises from where TakeOff
        // left it, at (-1.9, -2.5), to the middle.
        stage
            .Ending.Before.Hide(flyingRound.Group)
            .Fade(shadow, 0)
            .Sound(Sounds.SlideUp)
            .Move(robot, new Vector2(0, -0.6f), seconds: 2);
    }

    /// <summary>The robot sets off, and its cord pulls it back.</summary>
    private static AnimationClip Tug(string name, float seconds) =>
        new AnimationClip(name, seconds).Move(
            "",
            (0, 0, 0),
            (0.7f * seconds, 0.4f, 0),
            (0.8f * seconds, -0.15f, 0),
            (seconds, 0, 0)
        );

    private static SceneObject Fitted(
        StagedRound round,
        StagedOption option,
        Func<Sprite, Vector2, float?, SceneObject> on
    )
    {
        var thing = (Thing)option.Choice.Value;
        // Wheels and lifters are drawn to fit the whole robot, so they need neither place nor
        // size. Other things are loose pictures that are put on the chest, an arm or the head.
        // Yarn is kept off the chest, and flying things are twice as large and 0.7 above the arm.
        return round.Number switch
        {
            WheelsChallenge => on(Underneath(thing), default, null),
            PowerChallenge => on(thing, thing == Pictures.Yarn ? new Vector2(-0.7f, 1) : Chest, PartSize),
            StonesChallenge => option.IsRight
                ? on(Lifter(thing, Pictures.Wheel), default, null)
                : on(thing, LeftArm, PartSize),
            FlyingChallenge => on(thing, LeftArm + Vector2.UnitY * 0.7f, 2 * PartSize),
            _ => on(thing, Head, PartSize),
        };
    }

    private static SceneObject PowerButton(Stage stage)
    {
        // The bounce sits on a mount around the button and starts switched off, so the button
        // keeps still until the animator is enabled.
        var mount = new SceneObject("Power", stage.Play) { Position = new Vector2(2.4f, -1) };
        mount.Add(new Animator { States = new AnimationSet(Motions.Bounce), Enabled = false });
        var button = stage.GreenPicture(mount.Position, ButtonSize, mount).OnPlate().Touchable();
        button.Add(new Game_515_InteractionManager());
        return button;
    }

    private static void SwitchOn(Stage stage, Game_515_ChallangeController game, Section waking)
    {
        stage.Intro.After.Say(
            new Line("Press the green button to switch it on.", "Toca el botón verde para encenderlo.")
        );
        // The timeline stands still here until the button is pressed. The waking section, whose
        // start the controller knows, hides the button and ends the introduction.
        stage.Intro.End = game.PauseTimelineForAnswer;
        // This turn is taken only while the controller is in its demo state.
        stage.Key.Intro.Add(new Turn(Move.Tap(game.greenButton)) { When = () => game.demo });
        waking
            .Before.Sound(Sounds.Robot)
            .Signal(game.HappyMouthSprite)
            .Play(game.robot, Motions.Wobble)
            .Wait(1)
            .Hide(game.greenButton);
        waking.End = game.IntroFinished;
    }

    private static void TryParts(
        StagedRound round,
        Game_515_ChallangeController game,
        Section gladness,
        SpriteRenderer wish,
        SceneObject foot
    )
    {
        // One right part ends the round, even where two would do, so a single turn is kept.
        round.Turns.RemoveRange(1, round.Turns.Count - 1);
        round.Question.Before.Signal(game.SadMouthSprite);
        foreach (var (place, option) in round.Options.Index())
        {
            // A right answer gets a section of its own, while a wrong one uses the feedback that
            // the option already has. In both cases the start is stored with the option, as the
            // point where the timeline goes on when its card is chosen.
            var trial = option.IsRight ? round.Section($"right answer {place}") : option.Feedback;
            option.Data.interactionTimeOnTimeline = trial.Start;
            var part = game.objToSelect[round.Index].answerOptions[place];
            PutOn(
                trial,
                game,
                () =>
                {
                    // What lifts the robot over stones takes the place of all that it stands on.
                    if (round.Number != StonesChallenge)
                        Bring(part, option.Object.Position);
                }
            );
            if (option.IsRight)
            {
                trial.Before.Hide(foot);
                if (round.Number == FlyingChallenge)
                    TakeOff(trial.Before);
                trial.Speech.Say(Patter.Praise(round.Number) + Explanation(round, place));
                // Leaves the trial for the section of gladness, so that two right answers in one
                // round share the same end.
                trial.End = game.AfterCorrectAnsJump;
                Charge(trial);
                continue;
            }
            // Only the cord shows the plug. The fading out below is added for every wrong part,
            // where it finds nothing to do unless the plug is visible.
            if ((round.Number, place) == (PowerChallenge, Cord))
                trial.Before.Signal(() => game.Fade(game.plug, 1));
            trial.After.Signal(game.SetOff).Signal(game.FadeOutPlug);
        }
        gladness.Before.Sound(Sounds.Robot).Play(game.robot, Motions.Hop).Wait(0.7);

        // A skip has no chosen card from which the part could fly, so the part appears in its
        // place at once. The bar, the smile, the battery and the flight have to be handled here
        // again, because the trial of the right answer is not played.
        PutOn(round.Skip, game, () => { }).Hide(foot).Signal(game.HappyMouthSprite);
        Charge(round.Skip);
        if (round.Number == FlyingChallenge)
            TakeOff(round.Skip.Before);
        round.Skip.Speech.Clear().Say(Patter.Together + Explanation(round, RightPlaces[round.Index]));

        // The robot would go on complaining of an empty battery.
        void Charge(Section told)
        {
            if (round.Number != PowerChallenge)
                return;
            // The size is read now, while the bubble still shows the empty battery. The full one
            // is fitted to it, so the bubble does not change size when the sprite is replaced.
            var (size, full) = (wish.Sprite!.Size, Holders.SpeechBubble.With(round.Right.Choice.Picture));
            told.Before.Signal(() => wish.Sprite = full.Fitted(size.X, size.Y), "the battery is full");
        }

        // The goal is a fixed point, 0.7 above Feet, and not a distance added to wherever the
        // robot is.
        void TakeOff(Steps steps) => steps.Move(game.robot, Feet + Vector2.UnitY * Lift, seconds: 1);
    }

    /// <summary>
    /// The controller shows the part before bring moves it, and the sound waits until it has
    /// arrived. The steps are returned so that a caller can add more behind the snap.
    /// </summary>
    private static Steps PutOn(Section section, Game_515_ChallangeController game, Action bring) =>
        section
            .Before.Signal(game.OppWiseOnOff)
            .Signal(game.ChangeSpriteAccordingToAns)
            .Signal(bring, "bring the part")
            .Wait(FittingTime)
            .Sound(Sounds.Snap);

    /// <summary>From its card to its place on the robot.</summary>
    private static void Bring(SceneObject part, Vector2 card)
    {
        // The part already lies in its place on the robot. That place must be read before the part
        // is put on the card, or the way back would be lost.
        var place = part.Position;
        part.Position = card;
        part.ArcTo(place, 0.6f, FittingTime);
    }

    /// <summary>
    /// A part listed in AlsoHelps has its own line, such as the tread. For any other, such as the
    /// wheel, the lesson's explanation is used.
    /// </summary>
    private static Line Explanation(StagedRound round, int place) =>
        AlsoHelps.GetValueOrDefault(round.Options[place].Choice.Value, round.Lesson.Explanation);
}
