/*
 * Builds the peach tree, the basket with its places, the button and the hint hand, and gives the
 * last three to the controller. The controller's Totals sets the number of rounds, which rounds
 * suit and what the signs show. HangPeaches then gives each round its peaches, drop targets and
 * drag turns, and only after that can the last round's turns be amended. Round 1 is worked through
 * as a demonstration, round 2 counts along and round 3 ends with the button.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Games.Guided.Game124.GP_Game_124ChallengeController;

namespace Tembra.Games.Guided.Game124;

/// <summary>
/// At the campsite, the child picks as many peaches as are needed into a picnic basket with ten places.
/// </summary>
public sealed class Game124Scene() : GuidedScene(124, Setting.Campsite, new CountOutByEar(level: 3, Pictures.Peach))
{
    private const int Places = 10;
    private const int PerRow = 5;
    private const float FruitSize = 1.3f;
    private static readonly Vector2 Middle = new(0, -2.05f);
    private static readonly Line PickThem = new("Drag them into the basket.", "Arrástralos a la canasta.");

    private static readonly Sprite Tree = Composed.Drawn(
        "wide peach tree",
        800,
        440,
        s => s.BroadTree(0, 216, 788, height: 428, crown: 338, Paints.Leaves)
    );

    private static readonly Sprite Cells = Drawn.Sprite(
        "places in the basket",
        s =>
        {
            // The steps of 107 and 110 are the ones InBasket divides by 80, so that each disc
            // matches a peach's place. Change both together.
            foreach (var cell in Enumerable.Range(0, Places).Select(index => Cell(index, new(107, 110))))
                s.Flat(Forms.Disc(cell.X, cell.Y, 49), Ink.White.Alpha(0.8f));
        }
    );

    public override Sprite Icon => Pictures.Peach;
    protected override Line Story =>
        new("We are picking peaches for a picnic!", "¡Estamos recogiendo duraznos para el paseo!");
    protected override int RoundCount => Totals.Count;

    /// <summary>
    /// Accepts a round only if its first quantity equals the challenge's total: 5, 10 and 7 in
    /// turn.
    /// </summary>
    protected override bool Suits(Round round, int challenge) => round.Quantities[0].Count == Totals[challenge - 1];

    /// <summary>In Spanish, those that still hang on the tree would be counted too.</summary>
    protected override Round Adapted(Round round, int challenge) =>
        round with
        {
            Explanation = new(round.Explanation.English, round.Explanation.Spanish.TrimEnd('.') + " en la canasta."),
        };

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.LastRound);
        stage.Effects.shouldCorrectOptionsFadesBeforeChallengeEnds = false;
        stage.Prop(Tree, new Vector2(0, 1.85f), order: -12);
        var woven = stage.Furniture.Basket(640, 262);
        var basket = stage.DropZone(Middle, woven, size: woven.Size.X);
        stage.Prop(stage.Furniture.Handle(230), Middle + Vector2.UnitY * 1.6f, parent: basket, order: -6);
        stage.Prop(Cells, Middle, parent: basket, order: -4);
        // The hand sits at zero in a parent of its own, because the controller aims it by moving
        // QaroHand.Parent.
        var hand = stage
            .Prop(Controls.PointingHand, Vector2.Zero, parent: new SceneObject("Hint", stage.Play), order: 50)
            .Animated(Motions.Bounce)
            .Hidden();
        var (counting, last) = (stage.Rounds[CountingAlong - 1], stage.Rounds[HandingIn - 1]);
        var button = stage.GreenButton();
        button.Parent = last.Group;
        button.Add(new GP_Game_124InteractionManager { instead = game => game.CheckForCorrectAnsGivenCount() });
        var game = stage.Controller(
            new GP_Game_124ChallengeController
            {
                basket = basket.Picture(),
                BasketSprite = stage.Each(_ => woven),
                button = button,
                QaroHand = hand,
                sparkle = Fx.Sparkle.At(Middle),
                CounterAudio = [.. Enumerable.Range(1, Places).Select(number => stage.Clip(Patter.Count(number)))],
                Opp3CorrectAnsTime = last.Correct.Start,
                Opp3IncorrcetAnsTime = last.Correction(Line.Empty).Start,
            }
        );
        button.DimUntil(() => game.PosCounter > 0);

        // The demonstration's drop is recorded under its own number, so it counts as a challenge like the others.
        (stage.Rules.gameType, stage.Rules.isFirstOppTutorial, stage.HowToPlay) = (
            GameCategory.DragDrop,
            false,
            PickThem
        );
        foreach (var round in stage.Rounds)
        {
            HangPeaches(stage, round, basket);
            stage.Standing(
                Holders.Sign(150).With(Totals[round.Index]),
                new Vector2(-4.75f, -2),
                size: 2,
                round.Group,
                order: -9
            );
        }
        stage.Ending.Before.Fade(button, 0);
        stage.Intro.After.Signal(game.SwitchMouthResolver);
        stage
            .Rounds[0]
            .WorksThrough(
                Totals[0],
                (steps, move, index) => steps.Move(move.Thing, InBasket(index), seconds: 0).Say(Patter.Count(index + 1))
            );
        counting.FailedPrompt.Before.Show(hand).Say(PickThem);
        counting.FailedPrompt.After.Hide(hand);
        last.Question.Speech.Say(Patter.PressGreen);
        last.Prompt.Speech.Say(Patter.PressGreen);
        // With only one of seven peaches in, pressing the button is a wrong answer, so it serves
        // as the second turn's wrong move. HangPeaches has already added the seven drags, and the
        // tap that hands in the answer has to follow them.
        last.Turns[1] = last.Turns[1] with { Wrong = Move.Tap(button) };
        last.Turns.Add(new Turn(Move.Tap(button)));
    }

    /// <summary>
    /// Five columns from -2 to 2 and, by whole-number division, rows at 0.5 and -0.5. Index 7 gives
    /// column 0 and row -0.5, each times the step.
    /// </summary>
    private static Vector2 Cell(int index, Vector2 step) =>
        new Vector2(index % PerRow - 2, 0.5f - index / PerRow) * step;

    private static Vector2 InBasket(int index) => Middle + Cell(index, new(107 / 80f, 110 / 80f));

    private static void HangPeaches(Stage stage, StagedRound round, SceneObject basket)
    {
        // Round 1 hangs just the five it needs. The others hang ten, so round 3 has three to spare
        // and the child must stop in time.
        foreach (var index in Enumerable.Range(0, round.Number == 1 ? Totals[0] : Places))
        {
            // The second row is spread wider, 1.75 against 1.5: index 0 hangs at (-3, 3.15) and
            // index 5 at (-3.5, 1.65).
            var onTree = new Vector2(0, 2.4f) + Cell(index, new(index < PerRow ? 1.5f : 1.75f, 1.5f));
            var peach = stage
                .Prop(Pictures.Peach, onTree, FruitSize, round.Group)
                .AsOption(new GP_Game_124InteractionManager());
            // Even the spare peaches are offered as right, because it is their number that is
            // judged and not which ones are picked.
            var option = round.Offer(peach, round.Lesson.Right[0], isRight: true);
            // Each peach has a place of its own, so no two land on the same cell, whatever order
            // they are picked in.
            option.DropsOn(
                [basket],
                basket,
                new SceneObject("Place", round.Group) { Position = InBasket(index) },
                round.FailedPrompt
            );
            option.Data.shouldStayVisible = true;
            // Only as many drags as the total become turns, 7 of the 10 peaches in round 3.
            if (index < Totals[round.Index])
                round.Turns.Add(new Turn(Move.Drag(peach, InBasket(index))));
        }
    }
}
