using Tembra.Games.Sets.Ice;

namespace Tembra.Games.Challenge.Game1027;

/// <summary>A snowman's star frees the biggest or smallest thing from the ice, and it lands on one of the penguin's sleds.</summary>
public sealed class Game1027Scene() : ChallengeScene(1027, Setting.Ice, new BigAndSmall(level: 3))
{
    private const float Shore = -1.4f;
    private static readonly Vector2 Snowman = new(4.3f, Shore);

    protected override Line Story =>
        new("Help me get these things out of the ice!", "¡Ayúdame a sacar estas cosas del hielo!");

    protected override void Build(Stage stage)
    {
        stage.Standing(Pictures.Snowman, Snowman, size: 2.4f).Animated(Motions.Sway);
        stage.Controller(
            new Game_027_2A_ChallangeController
            {
                TrailObject = SeekingTrail.Star(stage, Snowman + new Vector2(0, 2.7f), lifetime: 1),
                crackSound = Sounds.Snap,
                blastSound = Sounds.Poof,
                trailSound = Sounds.Magic,
            }
        );
        stage.UnderIce(new() { Size = new(2.45f), Layout = Layout.Ground(-3.9f) });

        stage.Standing(Pictures.Penguin, new Vector2(-4.9f, Shore), size: 1.3f).Animated(Motions.Breathe);
        foreach (var round in stage.Rounds)
            stage.Standing(Pictures.Sled, SledOf(round), size: 1.25f, order: -3);
        stage.Gathers(
            round => stage.Prop(round.Right.Choice.Picture, SledOf(round) + Vector2.UnitY, size: 0.9f, order: 30),
            Sounds.Thud
        );
    }

    private static Vector2 SledOf(StagedRound round) => new(-3.5f + 1.4f * round.Index, Shore);
}
