/*
 * Builds a scene with six crates in two piles, which the controller hides, marks and clears while
 * the timeline times it. Build lays out the options first, as the controller takes their objects
 * as its containers, in option order. ResetAllOptions shrinks the crates to nothing, Deliver
 * brings them back one by one before each question, and a finished round ends in a poof.
 */
namespace Tembra.Games.Challenge.Game522;

/// <summary>
/// Crates are stacked on the quay, and the child finds all those of one kind while a dolphin swims by.
/// </summary>
public sealed class Game522Scene() : ChallengeScene(522, Setting.Harbour.Without("sailboat"), new AllOfAKind(level: 2))
{
    private const double ArrivalTime = 0.25;
    private const float SeaLevel = 0.2f;

    /// <summary>
    /// The order matters: places 1 and 4 are the upper crates, and Build finds them by index % 3 ==
    /// 1. They lie 1.86 above the others, a little less than the crate height of 1.9, so they rest
    /// without a gap.
    /// </summary>
    private static readonly Layout Stacks = Layout.At(
        new(-3.4f, -2.9f),
        new(-2.35f, -1.04f),
        new(-1.3f, -2.9f),
        new(1.3f, -2.9f),
        new(2.35f, -1.04f),
        new(3.4f, -2.9f)
    ) with
    {
        IsPile = true,
    };

    protected override Line Story => new("Look at all the crates by the sea!", "¡Mira cuántas cajas hay junto al mar!");

    protected override void Build(Stage stage)
    {
        stage.Options(
            new()
            {
                Count = 6,
                On = Holders.Crate,
                Size = new(2, 1.9f),
                Layout = Stacks,
                Children = [OptionPart.Holder, OptionPart.Mark, OptionPart.Picture],
                Mark = StarInCorner,
            }
        );
        var crates = stage.Rounds[0].Options.ConvertAll(option => option.Object);
        // Those further up stand on others.
        foreach (var (_, crate) in crates.Index().Where(crate => crate.Index % 3 != 1))
            stage
                .Prop(Props.Shadow(190), crate.Position - 0.95f * Vector2.UnitY, parent: crate, order: -7)
                .Add(new FadesWith { Leader = crate.Picture() });
        var game = stage.Controller(
            new Game_522_Override_ChallengeController
            {
                OptionContainerParent = crates,
                Poof = Fx.Poof,
                PoofAudio = Sounds.Poof,
                correctClip = Sounds.Right,
            }
        );
        // Needs at least three right answers in each lesson, one for each level: -3.6, -2.45 and
        // -1.3.
        foreach (var storey in Enumerable.Range(0, 3))
            stage.Reunites(
                round => Holders.Crate.With(round.Lesson.Right[storey].Picture),
                level: -3.6f + 1.15f * storey,
                step: 1.6f,
                size: 1.2f,
                middle: 0.5f
            );
        stage.RevealOptions = game.ResetAllOptions;
        // False sorts before true and the sort is stable, so the crates arrive as 0, 2, 3, 5, 1,
        // 4, the lower ones before those that stand on them. Each starts 0.125 seconds after the
        // last, halfway through its growth.
        foreach (var crate in crates.OrderBy(crate => crates.IndexOf(crate) % 3 == 1))
            stage
                .Every(round => round.Question.Before)
                .Signal(() => Deliver(crate))
                .Sound(Sounds.Thud)
                .Wait(ArrivalTime / 2);
        foreach (var option in stage.Rounds.SelectMany(round => round.Options).Where(option => !option.IsRight))
            option.Feedback.After.Signal(game.PlaySetupAudio).Wait(0.2);
        stage.Every(round => round.Prompt.Before).Signal(game.AcceptOptionInput);
        // The wait leaves time for the controller's fade of 0.35 seconds to end.
        stage.Every(round => round.Correct.After).Signal(game.ActivatePoofOverCorrectOptions).Wait(0.8);

        var dolphin = stage
            .Prop(Pictures.Dolphin, new Vector2(4, SeaLevel), size: 1.6f, order: -10)
            .Animated(Motions.Bob);
        stage.Travels(dolphin, new Vector2(-4, SeaLevel), Sounds.Splash, hop: 0.7f);
    }

    /// <summary>It keeps within its crate, or the one beside it would hide a half.</summary>
    private static Sprite StarInCorner(Vector2 crate)
    {
        const float Size = 0.75f;
        // The pivot lies outside the star to push it up and right. For a crate of 2 by 1.9 it is
        // (-0.3, -0.233), which puts the centre at (0.6, 0.55) and the edges at 0.975 and 0.925,
        // just within the crate's 1 and 0.95.
        var pivot = new Vector2(0.5f) - (crate / 2 - new Vector2(0.4f)) / Size;
        return Controls.GoldStar.Fitted(Size, Size).WithPivot(pivot.X, pivot.Y);
    }

    /// <summary>A mark is only as plain as the option that it lies on.</summary>
    private static void Deliver(SceneObject crate)
    {
        crate.Picture().Alpha = 1;
        crate.ScaleTo(1, ArrivalTime).Ease(Ease.OutBack);
    }
}
