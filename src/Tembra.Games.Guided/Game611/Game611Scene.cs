/*
 * Builds a stage with a starfish that shows a number, and rows of shells in two colours with a
 * right and a wrong sum under each. SetOutRow lays out a row and calls Offer for its two cards,
 * whose order decides the option indexes that the controller's hints rely on. The controller shows
 * the current round's starfish and, on a right tap, the total beside the card. The timeline
 * requests the hints, and the controller decides whether they still apply.
 */
using Tembra.Games.Guided.Sets.Given;
using Tembra.Games.Sets.EquationBoxes;
using static Tembra.Games.Guided.Game611.Override_GP_Game_611_ChallengeController;

namespace Tembra.Games.Guided.Game611;

/// <summary>
/// Under the sea, a starfish holds up a number, and the child finds the sum for each row of shells that makes it.
/// </summary>
public sealed class Game611Scene() : GuidedScene(611, Setting.UnderWater, new WaysToMake(level: 2, singleInRound: 1))
{
    private const float ShellSize = 1.25f;
    private const float RowHeight = 3.85f;

    private static readonly Vector2 Starfish = new(6.4f, 1.5f);
    private static readonly Vector2 CardSize = new(3.2f, 1.7f);
    private static readonly Line CountShells = new(
        "The shells can help you count.",
        "Las conchas de mar te ayudan a contar."
    );

    public override Sprite Icon => Pictures.Starfish;

    protected override Line Story =>
        new("The starfish has laid out her shells!", "¡La estrellita acomodó sus conchas de mar!");

    protected override int RoundCount => 3;

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Nothing);
        stage.OwnSubjects();
        stage.Reunites(
            [SortingShells.Scallop(Hue.Orange), Pictures.Starfish, SortingShells.Scallop(Hue.Blue)],
            level: -1.7f,
            step: 2.1f,
            size: 1.7f
        );
        // Each right sum goes onto a sign with its total, so (3, 4) gives 3, 4 and 7.
        var sums = stage.Rounds.SelectMany(round => round.Lesson.Right).Select(sum => ((int, int))sum.Value);
        stage.PutsUpSigns("+", [.. sums.Select(sum => new[] { sum.Item1, sum.Item2, sum.Item1 + sum.Item2 })], -3.8f);
        Fixtures.SharedRewards();
        (stage.Keyboard, stage.HowToPlay) = (
            new Override_GP_Game_611_KeyboardAccessibilityManagerGenericScript(),
            Patter.TapIt
        );
        // The first round has a single row, which a line would only cut in two.
        var line = stage.SectionedBoard(lines: [0.08f]).Part(WorkBoard.LinePart);
        foreach (var round in stage.Rounds)
            round.Prepare(() => line.Active = round.Number > 1);
        foreach (var round in stage.Rounds)
        foreach (var (row, sum) in round.Lesson.Right.Index())
            SetOutRow(stage, round, sum, row);
        var game = stage.Controller(
            new Override_GP_Game_611_ChallengeController
            {
                oppStars = stage.Each(round => Star(stage, round)),
                greenFrame = Mounting.Compose(Card(Hue.Green), Controls.Tick, 0.45f, CardSize / 2 - new Vector2(0.35f)),
                particles = [Fx.Bubbles.At(Starfish), Fx.Sparkle.At(Starfish)],
            }
        );
        stage.RevealsOneByOne(game);
        foreach (var round in stage.Rounds)
            round
                .Correct.Before.Signal(game.PlayParticleEffect)
                .Sound(Sounds.Bubbles)
                .Play(game.oppStars[round.Index], Motions.Hop);
        // Both hints are requested at three moments. The one before the first question is
        // swallowed by LateHint, the one after the hinted question starts the rocking, and the one
        // after a prompt starts it again if a wrong tap stopped it. A hint that is still rocking,
        // or whose answer has been found, ignores the request.
        var (first, hinted) = (stage.Rounds[0], stage.Hinted());
        hinted.Question.Speech.Say(CountShells);
        // The first request for each hint only readies it.
        Steps
            .Together([first.Question.Before, hinted.Question.After, hinted.Prompt.After])
            .Signal(() => game.InfiniteWiggleObjectOne(hinted.Options[TopOption].Object), "rock the top answer")
            .Signal(() => game.InfiniteWiggleObjectTwo(hinted.Options[BottomOption].Object), "rock the bottom answer");
    }

    private static Sprite Card(Hue hue) =>
        Cards.Blank(hue, CardSize.X * Screen.PixelsPerUnit, CardSize.Y * Screen.PixelsPerUnit);

    private static SceneObject Star(Stage stage, StagedRound round)
    {
        // Hidden until the controller shows the star of the current challenge; the plate with the
        // number is its child and goes with it.
        var star = stage.Prop(Pictures.Starfish, Starfish, size: 2.5f).Hidden();
        stage.Prop(Holders.Plate.With(round.Lesson.Shown[0]), Starfish - new Vector2(0, 0.1f), 1.3f, star, order: 1);
        return star;
    }

    /// <summary>A sum's shells in two colours, with that sum and a wrong one below them.</summary>
    private static void SetOutRow(Stage stage, StagedRound round, Choice sum, int row)
    {
        // The cast needs a choice whose value is a pair of whole numbers; another type would throw
        // here.
        var (first, second) = ((int, int))sum.Value;
        // The single row of round 1 lies at 0.9, later rows at 3 and -0.85.
        var (total, level) = (first + second, round.Number == 1 ? 0.9f : 3 - RowHeight * row);
        // The row is centred, with 0.2 of extra space where the colour changes: 2 + 3 puts shells
        // at -2.6, -1.35, 0.1, 1.35 and 2.6.
        for (var place = 0; place < total; place++)
            stage
                .Prop(
                    SortingShells.Scallop(place < first ? Hue.Orange : Hue.Blue),
                    new Vector2(ShellSize * (place - (total - 1) / 2f) + (place < first ? -0.1f : 0.1f), level),
                    ShellSize,
                    round.Group
                )
                .Touchable()
                .Add(
                    new Override_GP_Game_611_InteractionManager
                    {
                        objectType = Override_GP_Game_611_InteractionManager.ObjectType.wiggleObject,
                    }
                );

        // Until the hints are over, the top answer is the first option and the bottom one the last.
        var rightSide = round.Number <= GuidedController.HintedChallenge ? row : 1 - row;
        // Cards are offered from left to right, row by row, so two rows number them 0 to 3. While
        // rightSide equals the row, the right ones get 0 and 3, which are TopOption and
        // BottomOption; afterwards they get 1 and 2.
        SceneObject[] cards =
        [
            .. Enumerable
                .Range(0, 2)
                .Select(side =>
                    Offer(
                        stage,
                        round,
                        side == rightSide ? sum : round.Lesson.Wrong[row],
                        // Each sum that is found has its total beside it.
                        new Vector2(round.Number == 1 ? 4.8f * side - 2.4f : 4.5f * side - 2.95f, level - 1.85f),
                        total
                    )
                ),
        ];
        // Each row is a turn of its own, with the right card first and the wrong one second.
        round.Turns.Add(new Turn(Move.Tap(cards[rightSide]), Move.Tap(cards[1 - rightSide])));
    }

    private static SceneObject Offer(Stage stage, StagedRound round, Choice sum, Vector2 at, int total)
    {
        var card = stage.Prop(Mounting.Resized(sum.Picture, 0.8f), at, parent: round.Group, order: 1).Unseen();
        var frame = stage
            .Prop(Card(round.Number == 1 ? Hue.Yellow : Hue.Purple), at, parent: card)
            .Named(nameof(OptionPart.Holder))
            .Unseen();
        // The controller finds this part by its name and fades it in once the card is tapped
        // correctly.
        stage
            .Prop(Cards.Blank(Hue.Green, 260, 200).With($"= {total}"), at + new Vector2(2.13f, 0), 1.2f, card, order: 2)
            .Named(Total)
            .Unseen();
        // OnCorrect requires this collider and switches it off, so that a found sum cannot be
        // tapped twice.
        card.Add(new BoxCollider { Size = CardSize });
        card.AsOption(new Override_GP_Game_611_InteractionManager());
        // The total is left out of the list, because showing it along with the card would give the
        // answer away.
        round.Offer(card, sum, round.Lesson.Right.Contains(sum)).Data.overrideFadingSprites = [card, frame];
        return card;
    }
}
