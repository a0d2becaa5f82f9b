using Tembra.Games.Sets.Ice;

namespace Tembra.Games.Challenge.Game1052;

/// <summary>Letters are frozen in ice. The seal's star frees the one that makes the sound.</summary>
public sealed class Game1052Scene() : ChallengeScene(1052, Setting.Ice.Without("igloo"), new LetterSounds(level: 4))
{
    private const float Freed = 1.8f;

    private static readonly Vector2 Seal = new(-2, -1.45f);

    /// <summary>Where the first of the freed letters stands. The others follow it in a row.</summary>
    private static readonly Vector2 Rescued = new(0.2f, -1.35f);

    /// <summary>All letters share it, whether they have a tail or not.</summary>
    private static readonly float Baseline = Lettering.Of("h").OnItsFeet().Pivot.Y;

    protected override Line Story =>
        new("Brr! The letters are frozen in the ice!", "¡Qué frío! ¡Las letras están congeladas en el hielo!");

    protected override void Build(Stage stage)
    {
        stage.ShowsExamples();
        stage.Standing(Pictures.Seal, Seal, size: 3.2f, order: -2).Animated(Motions.Breathe);
        stage.Controller(
            new Game_052_2A_ChallengeController
            {
                TrailObject = SeekingTrail.Star(stage, Seal + new Vector2(0, 3.5f), lifetime: 1),
                crackSound = Sounds.Snap,
                blastSound = Sounds.Poof,
                trailSound = Sounds.Magic,
            }
        );
        stage.UnderIce(
            new()
            {
                Count = 4,
                Size = new(2.3f),
                Layout = Layout.Ground(-3.8f),
            }
        );

        var freed = stage.Earns(
            round =>
                stage
                    .Prop(
                        round.Right.Choice.Picture.WithPivot(0.5f, Baseline),
                        Rescued + 1.05f * round.Index * Vector2.UnitX,
                        size: 1.1f,
                        order: -3
                    )
                    .OnShadow(order: -4),
            Sounds.Hop
        );
        foreach (var (place, letter) in freed.Index())
            stage
                .Ending.Before.Move(
                    letter,
                    new Vector2(1.8f * (place - (freed.Length - 1) / 2f), -3.3f),
                    0.8,
                    hop: 0.6f
                )
                .Scale(letter, 1.7f, 0.8);

        // Out of its ice, the letter has room to stretch.
        foreach (var round in stage.Rounds)
            round.Solved.Before.Signal(() => round.Right.Object.ScaleTo(Freed, 0.4).Ease(Ease.OutBack), "stretch");
    }
}
