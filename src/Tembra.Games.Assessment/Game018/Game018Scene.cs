/*
 * Stages a round in two parts: the small bears of the two shelves are counted by tapping, then a
 * big bear under one shelf is chosen. Build lays out shelves, options, bears and hand, and gives
 * the controller one ReferenceShapesData per round, in round order, because it looks them up by
 * ChallengeId - 1. WriteCounting then fills the sections of each round's timeline and ties their
 * ends to the controller's methods. The controller drives play by jumping between those sections,
 * so their times and signals have to agree with the jumps it makes.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Assessment.Sets.Marking;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Assessment.Game018;

/// <summary>In the playroom, the child counts the teddy bears on two toy shelves and tells which has more.</summary>
public sealed class Game018Scene() : CheckUpScene(18, Setting.Playroom, new CompareToTen(level: 1, Pictures.TeddyBear))
{
    /// <summary>
    /// Number clips are made for one to this many. Count takes the clip at the running index, so a
    /// larger group would run past the end of numberClips.
    /// </summary>
    private const int MostBears = 5;
    /// <summary>
    /// Five bears stand as three above and two below. Suits compares with the same number, since
    /// the hand of the first round points at index 3, the first place on the lower board.
    /// </summary>
    private const int PerBoard = 3;
    private const float Pitch = 1.5f;
    private const float ShelfX = 2.55f;
    private const float ShelfY = 1.85f;

    private static readonly Line CountLeft = new(
        "Tap the bears on the red shelf to count them.",
        "Toca los ositos del estante rojo para contarlos."
    );
    private static readonly Line CountRight = new(
        "Now count the bears on the blue shelf.",
        "Ahora cuenta los ositos del estante azul."
    );
    private static readonly Line TapBigBear = new(
        "Tap the big bear under that shelf.",
        "Toca el oso grande que está debajo de ese estante."
    );

    private static readonly Sprite Glow = Drawn.Sprite("counted", s => s.Bold(Disc(0, 0, 53), Paints.Lemon, 0));
    /// <summary>
    /// The clip's name has to match the trigger that AfterTapScored sets on the chosen bear.
    /// </summary>
    private static readonly AnimationClip Cheering = new AnimationClip("bearCelebration_2", 0.9f)
        .Move("", (0, 0, 0), (0.22f, 0, 0.5f), (0.45f, 0, 0), (0.67f, 0, 0.3f), (0.9f, 0, 0))
        .Rotate("", (0, 0), (0.22f, 8), (0.67f, -8), (0.9f, 0));

    public override Sprite Icon => Pictures.TeddyBear;

    protected override Line Story => new("The teddy bears are on their shelves!", "¡Los ositos están en sus estantes!");

    /// <summary>
    /// The words speak of bears on either shelf, so none has only one. The hand of the first round points at the fourth
    /// bear on the left, which is the right side there.
    /// </summary>
    protected override bool Suits(Round round, int challenge) =>
        round.Right.Concat(round.Wrong).All(choice => (int)choice.Value > 1)
        && (challenge > 1 || (int)round.Right[0].Value > PerBoard);

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.LastRound);
        stage.HowToPlay = Line.Empty;
        stage.Prop(Shelf(Hue.Red), new Vector2(-ShelfX, ShelfY), order: -8);
        stage.Prop(Shelf(Hue.Blue), new Vector2(ShelfX, ShelfY), order: -8);
        stage.OfferOwn(
            [new(-ShelfX, -3.5f), new(ShelfX, -3.5f)],
            seat =>
                stage
                    .Standing(Pictures.TeddyBear, seat.At, size: 2.9f, seat.Round.Group)
                    .AsOption()
                    .Animated(Motions.Breathe, Cheering)
                    .Framed(stage)
        );
        var groups = stage.Each(round => new ReferenceShapesData(Bears(stage, round, 0), Bears(stage, round, 1)));
        // The controller positions the hand through its parent, which leaves the hand's own
        // transform to the Bounce animation. That is why it hangs under an object of its own.
        var hand = stage.Prop(
            Controls.PointingHand,
            Vector2.Zero,
            parent: new SceneObject("Pointer", stage.Play),
            order: 30
        );
        var game = stage.Controller(
            new EEGame18_ChallengeController
            {
                referenceShapeData = groups,
                numberClips = [.. Enumerable.Range(1, MostBears).Select(number => stage.Clip(Patter.Count(number)))],
                handPointer = hand.Animated(Motions.Bounce).Hidden(),
            }
        );
        foreach (var (round, (left, right)) in stage.Rounds.Zip(groups))
        {
            WriteCounting(round, game);
            stage.ComesFirst(round, left.Select(Move.Tap), () => game.areLeftReferenceObjectsInteractable);
            stage.ComesFirst(round, right.Select(Move.Tap), () => game.areRightReferenceObjectsInteractable);
        }
        stage.Ending.Before.Signal(
            () => stage.Rounds[^1].Options.ForEach(bear => bear.Mark.Active = false),
            "take the frame away"
        );

        // The big bears sit down together.
        foreach (var bear in stage.Rounds[^1].Options)
            stage.Ending.Before.Move(
                bear.Object,
                bear.Object.Position with
                {
                    X = bear.Object.Position.X / 2,
                },
                seconds: 0.8,
                hop: 0.6f
            );

        // The big bears stay away while the small ones are counted, also from a child who never counts.
        foreach (var round in stage.Rounds)
        foreach (var option in round.Options)
        {
            // Two sections bring the big bears back because there are two ways out of counting:
            // finishing the right group leads to the special section, while SkipCounting jumps
            // straight to the prompt.
            round.Prepare(() => option.Object.Opacity = 0);
            round.Special.Before.Fade(option.Object, 1);
            round.Prompt.Before.Fade(option.Object, 1);
        }
    }

    /// <summary>
    /// Chains the sections of one round. The question opens the left group, and its end pauses the
    /// timeline until the last left bear is counted. The controller then jumps to the failed-prompt
    /// section, used here for the right group, and from there to the special section, which asks
    /// the question.
    /// </summary>
    private static void WriteCounting(StagedRound round, EEGame18_ChallengeController game)
    {
        var (reminder, times) = (round.Section("right reminder"), round.Data.challangeData);
        round.Question.Speech.Clear().Signal(game.AllowLeftBearObjectsToInteract).Say(CountLeft);
        round.Question.End = game.AllowLeftRefereceObjectsInteraction;
        round.FailedPrompt.Speech.Clear().Signal(game.AllowRightBearObjectsToInteract).Say(CountRight);
        reminder.Speech.Say(CountRight);
        round.FailedPrompt.End = reminder.End = game.AllowRightRefereceObjectsInteraction;
        // PlayMessagePrompt jumps here to repeat the instruction for the right group. Replaying
        // the failed-prompt section instead would signal AllowRightBearObjectsToInteract again,
        // which has no guard and would make bears that were already counted touchable.
        times.challangeAutoCompleteTime = reminder.Start;
        round.Special.Speech.Say(round.Lesson.Question + (round.Number == 1 ? TapBigBear : Line.Empty));
        round.Special.End = game.QuestionFinished;
        round.Prompt.Speech.Say(TapBigBear);
    }

    /// <summary>
    /// Places are filled from the left, upper board first. On the left side, place 0 is at x =
    /// -2.55 - 1.5 = -4.05 and y = 2.7, and place 3 is right below it at y = 0.85.
    /// </summary>
    private static SceneObject[] Bears(Stage stage, StagedRound round, int side) =>
        [
            .. Enumerable
                .Range(0, (int)round.Options[side].Choice.Value)
                .Select(place =>
                {
                    var at = new Vector2(
                        (2 * side - 1) * ShelfX + Pitch * (place % PerBoard - 1),
                        ShelfY + (place < PerBoard ? 0.85f : -1)
                    );
                    var bear = stage.Prop(Pictures.TeddyBear, at, size: 1.5f, round.Group).Touchable();
                    // Count lights the bear by looking up its part named Mark, so the glow needs
                    // this name.
                    stage.Prop(Glow, at, parent: bear, order: -1).Named(nameof(OptionPart.Mark)).Hidden();
                    // Bears stay untouchable until the controller opens their group, and Count
                    // closes each one again once tapped, so none is counted twice.
                    bear.Require<Collider>().Enabled = false;
                    return bear.Add(new EEGame18_ReferenceObjectInteraction()).Owner;
                }),
        ];

    private static Sprite Shelf(Hue hue) =>
        Drawn.Sprite(
            $"{hue} toy shelf",
            s =>
            {
                foreach (var leg in (int[])[-164, 164])
                    s.Shadow(leg, 244, 34);
                s.Bold(Box(150, 130, 28, 114, 5).Paired, new Ink(hue.Color).Dark(0.2f), 4);
                s.Bold(Box(-198, -156, 396, 312, 16), new Ink(hue.Color), 6);
                s.Flat(Box(-182, -140, 364, 132, 6) + Box(-182, 8, 364, 132, 6), Paints.Linen);
            }
        );
}
