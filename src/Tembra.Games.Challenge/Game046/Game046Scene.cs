/*
 * Builds a scene in which letters hang on three leaves and each solved round adds a segment to a
 * caterpillar. Build makes the leaf and letter pairs first, because the controller's leaves and
 * the sprites set on the options both follow their order. It then starts the caterpillar with a
 * head and one segment, and hands Eaten to the stage, which calls it with a round to get the new
 * segment. The right letters of the rounds are shown last, in both cases, on a row of leaves.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Challenge.Sets.Leaves;

namespace Tembra.Games.Challenge.Game046;

/// <summary>
/// In the orchard, the child finds the leaf with a letter's partner, and a caterpillar eats it and grows longer.
/// </summary>
public sealed class Game046Scene() : ChallengeScene(46, Setting.Orchard, new UpperAndLowerCase(level: 1))
{
    private const float BranchLevel = 3.3f;

    private static readonly Vector2 Head = new(-1.6f, -3);

    private static Sprite Face => Drawn.Sprite("caterpillar head", s => s.CaterpillarHead(0, 50, 50, Paints.Cherry));

    protected override Line Story =>
        new("This caterpillar is hungry for letter leaves!", "¡Esta oruga quiere comer hojas con letras!");

    protected override void Build(Stage stage)
    {
        stage.Prop(Layout.Branch().Furniture!(stage.Scene.Setting), new Vector2(0, BranchLevel), order: -8);
        var pairs = stage.LettersOnLeaves(
            Holders.Leaf.Sprite.Fitted(3.4f, 3.4f),
            letterHeight: 1.2f,
            Layout.Row(BranchLevel - 1.1f, width: 10.4f).Places(3, 0)
        );
        // The controller finds the leaf of the tapped option as leaves[ansId], so this array must
        // keep the order in which the pairs are zipped with the options below.
        var game = stage.Controller(
            new Game_046_2A_ChallangeController
            {
                spark = Fx.Sparkle.CreateHidden().Owner,
                leaves = [.. pairs.Select(pair => pair.Leaf)],
            }
        );
        stage.Subjects(
            new() { On = Holders.SpeechBubble, Area = Bounds.Around(Head + new Vector2(1.1f, 2.1f), new(3, 2.4f)) }
        );
        var caterpillar = new SceneObject("Caterpillar", stage.Play);
        stage.Prop(Face, Head, parent: caterpillar, order: 6).Animated(Motions.Breathe);
        stage.Prop(Segment(0), Head + Vector2.UnitX * 0.8f, parent: caterpillar, order: 5);
        foreach (var round in stage.Rounds)
        {
            foreach (var (option, (leaf, letter)) in round.Options.Zip(pairs))
                option.Data.overrideFadingSprites = [letter, leaf];
            round.Correct.Before.Play(caterpillar, Motions.Hop);
            round.Correct.After.Signal(game.FadeOutCorrectAns).Hide(game.spark);
        }
        stage.Earns(round => Eaten(stage, round, caterpillar), Sounds.Munch);

        // Over it hang the letters that it has eaten, each with its capital.
        var letters = stage
            .Each(round => (char)round.Right.Choice.Value)
            .Select(letter => $"{char.ToUpper(letter)}{letter}")
            .ToList();
        stage.Exhibits(
            letters.Select(pair => Holders.Leaf.With(Lettering.Of(pair, among: letters))),
            new Vector2(0, BranchLevel - 0.6f),
            step: 2
        );
    }

    /// <summary>The letter that it has eaten shows where the segment before it leaves room.</summary>
    private static SceneObject Eaten(Stage stage, StagedRound round, SceneObject caterpillar)
    {
        // Segment 0 already sits 0.8 to the right of the head with order 5. Number 1 gives x =
        // -1.6 + 0.8 * 2 = 0 and order 4, so later segments lie further right and behind the
        // earlier ones.
        var (at, order) = (Head + Vector2.UnitX * 0.8f * (round.Number + 1), 5 - round.Number);
        var segment = stage.Prop(Segment(round.Number), at, parent: caterpillar, order: order);
        stage.Prop(round.Right.Choice.Picture, at + new Vector2(0.12f, 0), size: 0.6f, segment, order);
        return segment;
    }

    private static Sprite Segment(int number) =>
        Drawn.Sprite(
            $"caterpillar segment {number % 2}",
            s =>
            {
                // Even numbers give 54 and Paints.Leaves, odd ones 48 and Paints.Lemon. The
                // drawing depends on nothing but this parity, so the parity is enough to name the
                // sprite.
                s.CaterpillarRing(0, 54 - number % 2 * 6, 42, number % 2 == 0 ? Paints.Leaves : Paints.Lemon);
            }
        );
}
