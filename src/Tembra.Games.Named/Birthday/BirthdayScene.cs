/*
 * Builds the stage and the timeline of the birthday game and ties them to BirthdayGameManager.
 * Build makes the manager first, because each round's sections call back into it, and then lets
 * Celebrate fill one round after the other. Every call returns a record with the bunch of balloons
 * and the start times of its sections, and these records go to the manager through
 * BirthdayChallengeController. The intro and the ending are hooked to the manager in the same way.
 */
using static Tembra.Games.Named.Birthday.BirthdayChallengeController;

namespace Tembra.Games.Named.Birthday;

/// <summary>
/// At dusk on the tree house's deck, the child counts each cake's candles and catches the balloon with that number.
/// </summary>
public sealed class BirthdayScene() : ChallengeScene(961, Setting.TreeHouse, new BirthdayCandles())
{
    /// <summary>
    /// The pause between two candles, so a cake with four takes about a second to go through.
    /// </summary>
    private const double CandleTime = 0.25;
    private const float PartySeconds = 20;

    /// <summary>How much is seen of the other balloons while the right one is explained.</summary>
    private const float Pale = 0.4f;

    private static readonly Line CatchIt = new("Tap the balloon with that number!", "¡Toca el globo con ese número!");
    private static readonly Line HappyBirthday = new("Happy birthday, everyone!", "¡Feliz cumpleaños a todos!");
    private static readonly Line PopThem = new("Now pop all the balloons!", "¡Ahora revienta todos los globos!");

    public override Sprite Icon => Pictures.Cake;

    protected override Line Story => new("Ten animals have a birthday today!", "¡Hoy cumplen años diez animales!");

    protected override int RoundCount => BirthdayCandles.Count;

    protected override void Build(Stage stage)
    {
        var dusk = stage.Prop(PartyArt.Dusk, Vector2.Zero, order: -30);
        // Invisible until the intro ends, when the manager fades it in.
        dusk.Picture().Alpha = 0;
        stage.Prop(PartyArt.Table, Party.TableFoot);
        // Starts 9.5 below its final place and hidden. The manager shows it after the last round
        // and lifts it to 0.
        var party = new SceneObject("Party", stage.Play) { Position = new Vector2(0, -9.5f) }.Hidden();
        // Built before the manager, which needs the animators of their parents, the swaying
        // objects that hold them.
        var lastBalloons = Party.LastBalloons(party);
        var game = stage.Loop(
            new BirthdayGameManager
            {
                gameData = stage.Rules,
                correctBalloonClip = Sounds.Right,
                correctClip = Sounds.Pop,
                inCorrectClip = Sounds.Wrong,
                wiggleClip = Sounds.Squeak,
                popThemClip = stage.Clip(PopThem),
                overLay = dusk,
                endGame = party,
                endGameAnimator = lastBalloons.ConvertAll(balloon => balloon.Parent!.Require<Animator>()),
                endGameTime = stage.Ending.Start,
            }
        );

        var guests = Party.Guests(stage);
        // The guests are seen in the intro, fade out before the rounds and come back for the
        // ending.
        stage.Intro.After.Fade(guests, 0);
        // The group becomes opaque again while each guest is switched off, so that they can then
        // enter one by one instead of appearing together.
        stage.Ending.Before.Signal(
            () =>
            {
                guests.Opacity = 1;
                foreach (var guest in guests.Children)
                    guest.Active = false;
            },
            "call the guests"
        );
        foreach (var guest in guests.Children)
            stage.Ending.Before.Enters(guest);
        // The first round has no earlier bunch, so these decorations take that place.
        var before = Welcome(stage);
        List<BirthdayChallengeData> birthdays = [];
        foreach (var round in stage.Rounds)
        {
            birthdays.Add(Celebrate(stage, round, game, before));
            // Chains the rounds: each bunch becomes the next record's yourParent, which InItOps
            // hides when that round opens.
            before = birthdays[^1].myParent;
        }
        // Belongs on the object that holds the manager, which requires it there in OnCreate.
        stage.Rig.Root.Add(new BirthdayChallengeController { ChallangeData = birthdays });

        stage.OwnSubjects();
        stage.HowToPlay = CatchIt;
        // The last cake is kept because the party is held around it.
        stage.EndsWith(Kept.LastRound);
        // The first bunch of balloons is gone before a child who hesitates reaches for it.
        stage.Key.ScoreWhenHesitant = 90;
        stage.Rules.maxDurationForChallenge = PartySeconds;
        stage.Intro.End = game.IntroFinish;
        stage.Ending.Speech.Say(HappyBirthday + PopThem);
        stage.Ending.End = game.EndIntroFinish;
        stage.Key.Ending.AddRange(lastBalloons.Select(balloon => new Turn(Move.Tap(balloon))));
    }

    /// <summary>Presents and balloons, which give way to the first cake.</summary>
    private static SceneObject Welcome(Stage stage)
    {
        var things = new SceneObject("Welcome", stage.Play);
        stage.Standing(Pictures.Gift, Party.TableFoot + PartyArt.TableTop, size: 2.4f, things, order: 2);
        // The inner balloons hang higher than the outer ones: 3.8 - 2.7 × 0.7 gives 1.91, and 3.8
        // - 4.4 × 0.7 gives 0.72.
        foreach (var (lane, x) in Party.Lanes.Index())
            stage
                .Prop(
                    PartyArt.Balloon(2 * lane, hasFace: false),
                    new Vector2(x, 3.8f - Math.Abs(x) * 0.7f),
                    parent: things
                )
                .Animated(Motions.Bob);
        stage.Intro.After.Fade(things, 0, seconds: 0.9);
        return things;
    }

    private static BirthdayChallengeData Celebrate(
        Stage stage,
        StagedRound round,
        BirthdayGameManager game,
        SceneObject before
    )
    {
        // Hidden until InItOps opens the round, so that only one bunch is seen at a time.
        var bunch = new SceneObject("Balloons", round.Group).Hidden();
        // One choice for each lane. The position in this list becomes the balloon's lane and id,
        // and the correction below is built from the same list, so its order must not change in
        // between.
        var offered = round.Mixed(Party.Lanes.Length);
        var balloons = offered.Select((choice, lane) => Party.Balloon(round, bunch, choice, lane)).ToList();
        // Needs at least one right and one wrong balloon in the bunch, as First throws when it
        // finds none.
        Move Tap(bool right) => Move.Tap(balloons.First(balloon => balloon.MCorrect == right).BalloonObj);
        // The turn waits until taps are accepted and the whole bunch can be seen, since the
        // balloons start out of view and keep moving.
        round.Turns.Add(
            new Turn(Tap(true), Tap(false)) { When = () => game.AwaitsAnswer && game.Answers.All(IsInFullView) }
        );

        foreach (var balloon in balloons.Where(balloon => !balloon.MCorrect))
            round.Solved.Before.Fade(balloon.BalloonObj, Pale);

        // The signal opens the taps once the question has been spoken, and the end of the section
        // then pauses the timeline.
        round.Question.After.Signal(game.QuestionFinished);
        round.Question.End = game.OppSkipped;
        // After a mistake the timeline leaves for the correction, which hands back to
        // IncorrectIncomplete. When the host was tapped the flag is set, there is no jump, and the
        // hint below is spoken instead.
        round.Prompt.Before.GoTo(
            round.CorrectionByPlace(game, offered, game.IncorrectIncomplete),
            when: () => !game.isPrmptPlaying
        );
        round.Prompt.Speech.Clear().Say(round.Lesson.Hint);
        round.Prompt.End = game.InCorrectFinished;

        // The candles go out one by one, each on a higher note. The last cake's stay lit for the party.
        foreach (var (index, candle) in stage.ServeCake(round).Index())
        {
            // The note is index + 1, so the last one heard is the number of candles.
            round.Correct.After.Play(candle, Motions.Swell).Sound(Sounds.Count(index + 1)).Wait(CandleTime);
            if (round != stage.Rounds[^1])
                round.Correct.After.Fade(candle.Part(PartyArt.Flame.Name), 0);
        }
        (round.Correct.End, round.Skip.End) = (game.CorrectAnimFinished, game.SkipFinished);

        // The times are the sections' starts, to which the manager jumps. The animation's name
        // must be that of the clip on the balloon's "Shake" object, because it is used as its
        // trigger.
        return new()
        {
            myParent = bunch,
            yourParent = before,
            setUpTime = round.Question.Start,
            inCoTimeOnTL = round.Prompt.Start,
            coTimeOnTL = round.Correct.Start,
            skipTimeOnTL = round.Skip.Start,
            balloonIncorrectAnimation = Motions.SideToSide.Name,
            BBalloonData = balloons,
        };
    }

    /// <summary>High enough to be seen whole, and not yet too high to be tapped.</summary>
    private static bool IsInFullView(SceneObject balloon) =>
        balloon.Require<Collider>().Enabled && balloon.Position.Y + PartyArt.Bulb.Min.Y > Floor.Captions.Max.Y;
}
