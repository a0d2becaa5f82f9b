/*
 * Sets up five rounds of finding living things on a tree, and a sixth in which one choice is
 * enough. Adapted rewrites the words of that last round, and Build gives it a layout of its own
 * and a single turn. Game_222_ChallengeController receives the marks and the sparkle and leaves
 * the same round ungraded, so both take its number from UngradedChallenge.
 */
using Tembra.Art.Sketching;

namespace Tembra.Games.Challenge.Game222;

/// <summary>
/// In the orchard, the child finds all that is alive on the big tree, and at last chooses one to look after.
/// </summary>
public sealed class Game222Scene() : ChallengeScene(222, Setting.Orchard, new LivingThings(level: 3, Wanted))
{
    /// <summary>
    /// Besides going to the lessons, this sets the six cards of a normal round and the number of
    /// marks. OnCorrect picks a mark by the count of right taps, so there must be enough of them.
    /// </summary>
    private const int Wanted = 3;
    private static readonly Vector2 Crown = new(0, 1.05f);

    private static readonly Sprite Tree = Drawn.Sprite(
        "board of living things",
        s => s.BroadTree(0, 378, 850, height: 650, crown: 530, 0x3E9B4F)
    );

    protected override Line Story =>
        new(
            "Flowers grow under the big tree when you find living things!",
            "¡Bajo el árbol crecen flores cuando encuentras seres vivos!"
        );

    protected override int RoundCount => Game_222_ChallengeController.UngradedChallenge;

    protected override Round Adapted(Round round, int challenge) =>
        challenge < RoundCount
            ? round
            : round with
            {
                Question = new("Which one would you like to look after?", "¿Cuál te gustaría cuidar?"),
                Hint = new("You can choose any of them.", "Puedes elegir cualquiera."),
                Explanation = new("It needs water and care, just like you.", "Necesita agua y cariño, igual que tú."),
            };

    protected override void Build(Stage stage)
    {
        (stage.Rules.isFirstOppTutorial, stage.Rules.touchIncorrectOptionsMultipleTimes) = (true, false);
        (stage.Effects.isMouseOverEffect, stage.Effects.shouldAllOptionsFadeInSkip) = (false, false);
        stage.HowToPlay = new("Tap all of them.", "Tócalos todos.");
        stage.Prop(Tree, Crown, order: -9);
        var style = new OptionStyle
        {
            On = Cards.Blank(Hue.Yellow),
            Size = new(2.15f),
            Children = [],
            Motion = Motions.Sway,
        };
        stage.Options(
            style with
            {
                Count = 2 * Wanted,
                Layout = Layout.Grid(3, Bounds.Around(Crown, new(8.2f, 5))),
                In = round => round.Number < RoundCount,
            }
        );
        stage.Options(
            style with
            {
                Count = Wanted,
                Layout = Layout.Row(Crown.Y, width: 8.2f),
                In = round => round.Number == RoundCount,
            }
        );
        // The controller is satisfied with one right tap in the last round, so only its first turn
        // stays. This removes the turns at index 1 and 2, and throws if there are fewer than
        // three.
        stage.Rounds[^1].Turns.RemoveRange(1, Wanted - 1);
        var game = stage.Controller(
            new Game_222_ChallengeController
            {
                particleObjList =
                [
                    .. Enumerable
                        .Range(0, Wanted)
                        .Select(_ => stage.Prop(Marks.Around(new Vector2(2.05f)), Vector2.Zero, order: 20).Hidden()),
                ],
                sparkle = Fx.Sparkle.Create(),
            }
        );
        // The same thing may be right in several rounds, so it is kept once by its value.
        var found = stage
            .Rounds.SelectMany(round => round.Options)
            .Where(option => option.IsRight)
            .DistinctBy(option => option.Choice.Value)
            .Select(option => option.Look!.Whole)
            .Chunk(5)
            .ToArray();
        // Rows are centred on the crown: three rows lie at 1.6, 0 and -1.6 from it, two rows at
        // 0.8 and -0.8.
        foreach (var (row, cards) in found.Index())
            stage.Exhibits(cards, Crown + Vector2.UnitY * 1.6f * ((found.Length - 1) / 2f - row), step: 1.6f);
        foreach (var mark in game.particleObjList)
            stage.Every(round => round.Correct.After).Hide(mark);
        // Flowers alternate sides and move outward in pairs through the integer division: index 0
        // and 1 give X = -1.7 and 1.7, 2 and 3 give -2.8 and 2.8, 4 and 5 give -3.9 and 3.9.
        stage.Earns(
            round =>
                stage.Standing(
                    Pictures.Tulip,
                    new Vector2((round.Index % 2 * 2 - 1) * (1.7f + round.Index / 2 * 1.1f), -3.7f),
                    size: 1
                ),
            Sounds.Magic
        );
    }
}
