/*
 * Lays out a train of six wagons with a slot over each, and deals every round its dice and a stray
 * one below. Build makes these things first, hands them to the controller in arrays by round, and
 * then ties the controller's methods to moments of the timeline. A die is known by its index in
 * the result of Dice: right dice come in counting order, so die i belongs in slot i when counting
 * up, and the stray one has the index after the last slot. The sixth wagon has no picture until
 * round LongerRowChallenge.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Games.Challenge.Game370.Game370_ChallengeController;

namespace Tembra.Games.Challenge.Game370;

/// <summary>
/// In the hills, the child loads dice onto a train in order. One die does not belong, and the train grows a wagon.
/// </summary>
public sealed class Game370Scene() : ChallengeScene(370, Setting.Hills, new OrderDots(level: 4))
{
    private const int Wagons = 6;
    private const float Step = 1.62f;
    private const float DieSize = 1.2f;

    /// <summary>Of the light square on a wagon's side, in stage pixels.</summary>
    private const float Window = 94;
    private const float Rail = -0.75f;
    /// <summary>
    /// At 0.55, the height of the slots and so of the loaded dice.
    /// </summary>
    private const float Load = Rail + 1.3f;

    /// <summary>By round: the fewest dots of the row.</summary>
    private static readonly int[] First = [1, 3, 1, 2, 4];

    /// <summary>It has no dots. With a number of its own it would fit into a row that leaves out another die.</summary>
    private static readonly Choice Stray = Choices.Of(Pictures.Heart) with
    {
        Picture = Mounting.Compose(Groups.Dice(0), Pictures.Heart, 0.6f, Vector2.Zero),
    };

    public override Sprite Icon => Pictures.Train;

    protected override Line Story =>
        new("The train is empty. Let's fill it!", "El tren está vacío. ¡Vamos a llenarlo!");

    protected override Round Adapted(Round round, int challenge)
    {
        // Challenges count from one. Challenge 2 starts at 3 with five dice, so 3 to 7; challenge
        // 5 starts at 4 with six, so 4 to 9.
        var row = Enumerable.Range(First[challenge - 1], challenge < LongerRowChallenge ? Wagons - 1 : Wagons);
        return round with
        {
            // Counting down is right too.
            Question =
                new Line("Put the dice in order.", "Pon los dados en orden.")
                + new Line("The heart will be left over.", "Va a sobrar el corazón."),
            Explanation = new("Now they are all in order.", "Ahora están todos en orden."),
            Right = [.. row.Select(Die)],
            Wrong = [Stray],
        };
    }

    protected override void Build(Stage stage)
    {
        stage.Rules.gameType = GameCategory.DragDrop;
        stage.EndsWith(Kept.LastRound);
        stage.Keyboard = new StageKeyboard(new() { FollowsThings = true });
        stage.HowToPlay = new("Drag them onto the train.", "Arrástralos al tren.");
        stage.Prop(
            Drawn.Sprite("railway", s => s.Track(0, 0, 1320)),
            new Vector2(0, Rail),
            parent: stage.Backdrop,
            order: -9
        );
        var engine = stage.Standing(Pictures.Train, new Vector2(-4.5f, Rail), size: 2.4f, order: -6);
        SceneObject[] wagons =
        [
            .. Enumerable
                .Range(0, Wagons)
                .Select(place => stage.Prop(Wagon(place), new Vector2(Across(place), Rail), order: -7).OnShadow(-8)),
        ];
        SceneObject[] slots =
        [
            .. Enumerable
                .Range(0, Wagons)
                .Select(place => stage.DropZone(new Vector2(Across(place), Load), size: DieSize).Unseen()),
        ];
        // The object stays and only its picture goes. The controller puts the picture back from
        // tempSprite when the sixth slot comes into use.
        wagons[^1].Picture().Sprite = null;

        // The button has the same input class as the dice; this type makes it hand in the row
        // instead of being dragged.
        var button = HandInOption.On(
            stage,
            input: new Game370_InteractionManager
            {
                objInteractionType = Game370_InteractionManager.InteractionType.GreenButton,
            }
        );
        button.Parent!.Position += Vector2.UnitY * 1.7f;
        var dice = stage.Each(round => Dice(stage, round));
        // Each array has one entry per round, in round order, since the controller looks them up
        // by challenge. A row of five takes slots 0 to 4 and leaves slot 5 to oppCollider, which
        // is switched off; a row of six leaves nothing there. The last wagon is listed only up to
        // the round that shows it.
        var game = stage.Controller(
            new Game370_ChallengeController
            {
                greenButton = button,
                wrongAnsTime = stage.Each(round => round.Correction(Patter.TryAgain).Start),
                particleEffect = Fx.Twinkle.CreateHidden(),
                dustParticle = DustCloud(stage),
                poof = new Poof(),
                tempSprite = Wagon(Wagons - 1),
                OppWiseTargetData = stage.Each(round => new TargetData(slots[..round.Lesson.Right.Count])),
                OpportunityOptions = [.. dice.Select(all => new oppWiseObjects(all))],
                OppWiseIDReq = stage.Each(round => Orders(round.Lesson.Right.Count)),
                oppCollider = stage.Each(round => new OppWiseCollider(slots[round.Lesson.Right.Count..])),
                targets = stage.Each(round => new RemainingTargets(
                    round.Number <= LongerRowChallenge ? [wagons[^1]] : []
                )),
                objDropSfxClip = Sounds.Thud,
                objPickClip = Sounds.PickUp,
            }
        );
        stage.Intro.After.Signal(game.FadeInOptions);
        // Homes are recorded before the question, while the dice still lie where Dice put them.
        // Flights home later aim at these positions.
        stage.Every(round => round.Question.Before).Signal(game.GetObjectInitialPosition).Signal(game.FadeInDashBlocks);
        // Covers the moment in which the sixth wagon appears under the last slot.
        stage.Rounds[LongerRowChallenge - 1].Question.Before.Sound(Sounds.Poof).Effect(Fx.Poof, slots[^1], 1.5f);
        stage
            .Every(round => round.Correct.After)
            .Sound(Sounds.TrainWhistle)
            .Play(engine, Motions.Hop)
            .Effect(Fx.Poof, engine.Position + new Vector2(-0.6f, 2.6f))
            .Wait(0.8);
        stage.Ending.Before.Hide(button).Sound(Sounds.TrainWhistle).Play(engine, Motions.Hop);

        // The moves that solve a round, with the row counting up.
        foreach (var (round, all) in stage.Rounds.Zip(dice))
        {
            round.StillToDo = _ => Patter.WhatIsNext;
            // There is one more die than slots, so this is the index of the last right die and of
            // the last slot alike.
            var last = round.Lesson.Right.Count - 1;
            // Turn i drags die i to slot i. Only the final one of these has a second move, the
            // stray die to the last slot; with five right dice that is turn 4, and turns 0 to 3
            // have null there.
            round.Turns.AddRange(
                all.SkipLast(1)
                    .Select(
                        (die, place) =>
                            new Turn(
                                Move.Drag(die.optionObj, slots[place]),
                                place == last ? Move.Drag(all[^1].optionObj, slots[last]) : null
                            )
                            {
                                HandIn = Move.Tap(button),
                            }
                    )
            );
            // A full row is not judged by itself, so the round ends with a tap on the button.
            round.Turns.Add(new Turn(Move.Tap(button)));
        }
    }

    private static Choice Die(int dots) => Choices.Amount(dots, Groups.Dice(dots));

    /// <summary>
    /// From -2.6 for place 0 to 5.5 for place 5. Wagons and slots both use it, which keeps each
    /// slot over its wagon.
    /// </summary>
    private static float Across(int place) => -2.6f + place * Step;

    /// <summary>
    /// For a length of 5 the slots need 0, 1, 2, 3, 4 counting up and 4, 3, 2, 1, 0 counting down.
    /// </summary>
    private static objIdReq Orders(int length) =>
        new([.. Enumerable.Range(0, length)], [.. Enumerable.Range(0, length).Reverse()]);

    /// <summary>In counting order, and the stray one last.</summary>
    private static OptionData[] Dice(Stage stage, StagedRound round)
    {
        // The mix decides only where a die lies on the ground. The array returned stays in
        // counting order, because its indexes are the ids that the controller compares.
        var mixed = round.Mixed(round.Lesson.Right.Count + 1);
        // It ends at full size, so the die is left undistorted. The controller triggers it by name
        // when the die lands in a slot.
        var squeeze = new AnimationClip(Squeeze, 0.3f).Stretch("", (0, 1, 1), (0.1f, 1.12f, 0.85f), (0.3f, 1, 1));
        return
        [
            .. round
                .Lesson.Right.Concat(round.Lesson.Wrong)
                .Select(choice =>
                {
                    // Centred on the stage: six dice lie from -3.75 to 3.75, seven from -4.5 to
                    // 4.5.
                    var home = new Vector2((mixed.IndexOf(choice) - (mixed.Count - 1) / 2f) * 1.5f, -2.9f);
                    // The holder is offset by RestingPlace, so a die with that local position lies
                    // exactly at home. The controller relies on this when it sets the dice out.
                    var holder = new SceneObject("Holder", round.Group) { Position = home - RestingPlace };
                    var die = stage
                        .Prop(choice.Picture, home, DieSize, holder)
                        .AsOption(new Game370_InteractionManager())
                        .Animated(null, squeeze)
                        .Unseen();
                    // A child of the die, so it goes where the die goes and has to be hidden while
                    // the die is carried or stands in a slot.
                    stage
                        .Prop(Props.Shadow(), home - Vector2.UnitY * 0.62f, 1.4f, die, order: -1)
                        .AsHomeShadow()
                        .Unseen();
                    round.Data.optionInfoHolder.Add(
                        new() { interactionObject = die, interactionOptionData = { optionId = -1 } }
                    );
                    return new OptionData(die, round.Lesson.Right.Contains(choice));
                }),
        ];
    }

    private static SceneObject DustCloud(Stage stage)
    {
        var puffs = Drawn.Sprite("dust puffs", s => s.Flat(Puffs(52, 0, 16, 72, 4, 11).Paired, Ink.White));
        // One cloud serves all slots: the controller moves it sideways to the slot in use. The
        // looping first clip keeps it transparent until Dust is triggered.
        return stage
            .Prop(puffs, new Vector2(0, Load - 0.55f), order: 20)
            .Animated(
                new AnimationClip("settled", 1, ClipEnd.Loop).Fade("", (0, 0), (1, 0)),
                new AnimationClip(Dust, 0.5f).Fade("", (0, 1), (0.2f, 1), (0.5f, 0)).Scale("", (0, 0.7f), (0.5f, 1.3f))
            );
    }

    /// <summary>Its pivot is on the rail.</summary>
    private static Sprite Wagon(int place) =>
        Drawn.Sprite($"dice wagon {place}", s => s.BoxWagon(0, 0, Window, new Ink(Hue.At(place).Color)));
}
