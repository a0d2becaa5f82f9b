/*
 * Sets out the table, baskets, pile and number of the coconut game, and writes its speech and the
 * moves that play it through. The constructor places the things and works out each round's total
 * and section times, which the controller reads by challenge. Write comes afterwards and takes the
 * controller, because signals and section ends call its methods. The slots of both sides are
 * coconuts made in advance and hidden, so filling a side reveals them instead of creating new
 * ones.
 */
using Tembra.Games.Challenge.HandIn;

namespace Tembra.Games.Challenge.Coconuts;

/// <summary>A table with a basket on either side of a pile of coconuts, and what each round asks for. Lists are by challenge.</summary>
public sealed class CoconutTable
{
    public const float Top = -2.7f;

    private const int PerRow = 3;
    private const float Cell = 1.1f;
    private const float Apart = 3.2f;

    public readonly CoconutSide left;
    public readonly CoconutSide right;
    public readonly CoconutInteraction objectToDrag;
    public readonly SceneObject button;
    public readonly SceneObject number;
    public readonly SceneObject sovi;
    public readonly SceneObject[] introCoconuts;
    public readonly ParticleEmitter particleEffect = Fx.Sparkle.Create();
    public readonly ParticleEmitter correctAnswerParticle;
    public readonly AudioClip coconutDropClip = Sounds.Knock;
    public readonly Sprite[] oppWiseNumbers;
    public readonly int[] maxRockCount;
    public readonly double[] rockWrongTime;
    public readonly double[] buttonPrompt;

    private readonly Stage stage;
    private readonly Section[] prompts;
    private readonly Func<Vector2, CoconutInteraction> input;

    /// <param name="input">From a coconut's home, its script.</param>
    public CoconutTable(
        Stage stage,
        int perSide,
        Holder sign,
        Vector2 signPlace,
        Func<Vector2, CoconutInteraction> input
    )
    {
        (this.stage, this.input, sovi) = (stage, input, stage.Cast.Host.Owner);
        stage.Prop(Props.Table(860, 100).WithPivot(0.5f, 0.93f), new Vector2(0, Top), order: -8);
        (left, right) = (Side(-Apart, perSide), Side(Apart, perSide));
        foreach (var x in (float[])[-0.52f, 0.52f])
            stage.Prop(Pictures.Coconut, new Vector2(x, Top + 0.5f), Cell);
        objectToDrag = Coconut(new Vector2(0, Top + 1.25f));
        // Two on the left and one on the right, as separate props on the homes of hidden slots.
        // The right side needs at least one slot for this.
        introCoconuts =
        [
            .. left.Slots.Take(2).Append(right.Slots[0]).Select(slot => stage.Prop(Pictures.Coconut, slot.Home, Cell)),
        ];

        button = stage.HandInButton();
        button.Parent!.Active = false;
        // The exact total to be made, not an upper limit: the controller tests it for equality.
        maxRockCount = stage.Each(round => Whole(round.Lesson));
        oppWiseNumbers = [.. maxRockCount.Select(whole => sign.With(whole).Fitted(3, 3))];
        number = stage.Prop(oppWiseNumbers[0], signPlace).Unseen().Animated(Motions.Bob);
        correctAnswerParticle = Fx.StarBurst.At(signPlace);

        rockWrongTime = stage.Each(round => Correction(round).Start);
        // The sections are kept as well as their start times, because Write must still set where
        // each one ends.
        prompts = stage.Each(HandInStaging.ButtonPrompt);
        buttonPrompt = [.. prompts.Select(prompt => prompt.Start)];
    }

    /// <summary>
    /// The pair (2, 3) gives 5. A value that is not a pair of whole numbers gives 0.
    /// </summary>
    public static int Whole(Round round) => round.Right[0].Value is (int first, int second) ? first + second : 0;

    public void Write(CoconutController game)
    {
        stage.Controller(game);
        stage.OwnSubjects();
        stage.Rules.gameType = GameCategory.DragDrop;
        stage.HowToPlay = new("Drag coconuts into both baskets.", "Arrastra cocos a las dos canastas.");
        stage.Intro.After.Signal(game.FadeIntroCoconuts);
        foreach (var (round, whole) in stage.Rounds.Zip(maxRockCount))
        {
            prompts[round.Index].End = game.JumpToButtonPrompt;
            round.Question.Speech.Clear().Say(Asking(round));
            round.Prompt.Speech.Clear().Say(Asking(round) + round.Lesson.Hint);
            round.Correct.Speech.Clear().Say(Patter.Praise(round.Number) + Together(whole));
            round.Skip.Speech.Clear().Say(Patter.MoveOn);

            // Odd rounds, counted from 0, put one more on the left. A total of 5 is split 2 and 3
            // in round 0, and 3 and 2 in round 1. Neither share may exceed the slots of its side.
            var (onLeft, handIn) = (whole / 2 + round.Index % 2, Move.Tap(button));
            // The mistake, handing in too early, is offered at the second coconut: the button
            // appears only when one lies on the table, and one is still too few. A total of 1
            // therefore has no mistake.
            for (var placed = 0; placed < whole; placed++)
                round.Turns.Add(
                    new Turn(
                        Move.Drag(objectToDrag.Owner, (placed < onLeft ? left : right).Area),
                        placed == 1 ? handIn : null
                    )
                );
            round.Turns.Add(new Turn(handIn));
        }
    }

    private static Line Together(int whole) =>
        Wording.Says($"Together they make {Wording.English(whole)}.", $"Juntos son {Wording.Spanish(whole)}.");

    private static Line Asking(StagedRound round) =>
        Wording.Says(
            $"Make {Wording.English(Whole(round.Lesson))} with two groups.",
            $"Forma el {Wording.Spanish(Whole(round.Lesson))} con dos grupos."
        );

    private static Section Correction(StagedRound round)
    {
        var section = round.Section("wrong answer", game => game.IncorrectAnswerFinished);
        section.Speech.Say(Patter.TryAgain + round.Lesson.Hint + Asking(round));
        return section;
    }

    private CoconutSide Side(float x, int slots)
    {
        // Rounds up, so 6 slots take 2 rows and 7 take 3.
        var rows = (slots + PerRow - 1) / PerRow;
        var size = Cell * new Vector2(PerRow, rows) + new Vector2(0.6f);
        // Half the height above Top, so that the basket's lower edge rests on the table whatever
        // its number of rows.
        var middle = new Vector2(x, Top + size.Y / 2);
        var basket = stage
            .Prop(Wickerwork.Basket(size.X * Screen.PixelsPerUnit, size.Y * Screen.PixelsPerUnit), middle, order: -5)
            .Touchable();
        basket.Require<Collider>().TakesPointer = false;
        var side = new CoconutSide(basket);
        for (var slot = 0; slot < slots; slot++)
        {
            // Fills from the bottom row up, left to right, centred on the basket. With 6 slots,
            // slot 0 is at (-1, -0.5) cells from the middle and slot 4 at (0, 0.5).
            side.Slots.Add(Coconut(middle + Cell * new Vector2(slot % PerRow - 1, slot / PerRow - (rows - 1) / 2f)));
            (side.Slots[slot].rockInteractionType, side.Slots[slot].Owner.Active) = (side, false);
        }
        return side;
    }

    private CoconutInteraction Coconut(Vector2 home) =>
        stage.Prop(Pictures.Coconut, home, Cell).AsOption(input(home)).Require<CoconutInteraction>();
}
