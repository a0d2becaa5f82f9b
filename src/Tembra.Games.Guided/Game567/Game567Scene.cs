using Tembra.Games.Sets.Pencils;

namespace Tembra.Games.Guided.Game567;

/// <summary>
/// In the classroom, the child measures pencils with cubes, and a tower of cubes rises with every answer.
/// </summary>
public sealed class Game567Scene() : GuidedScene(567, Setting.Classroom, new MeasureWithCubes(level: 1))
{
    private const float CubeSide = 0.62f;

    /// <summary>On the cupboard, so that nobody takes its cubes for those that are counted.</summary>
    private static readonly Vector2 Tower = new(4.7f, 0.43f);

    protected override Line Story => new("How long are our pencils?", "¿Cuánto miden nuestros lápices?");

    protected override int RoundCount => GuidedController.GradedChallenges + 1;

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Override_GP_Game_567_ChallengeController());
        stage.Subjects(new() { IsBare = true, Area = new(new(-3.7f, 1), new(3.7f, 3.5f)) });
        stage.FramedOptions(game, Holders.Block, new() { Layout = Layout.Ground(-3.6f, width: 9) }, OptionPart.Picture);
        stage.PointsOutAfterHint(game.Wiggle);
        stage.Earns(
            round =>
                stage.Prop(
                    Groups.Cubes(1, Hue.At(round.Index)),
                    Tower + 0.85f * CubeSide * round.Index * Vector2.UnitY,
                    CubeSide,
                    order: round.Index
                ),
            Sounds.Snap
        );
        stage.ExhibitsPencils(new Vector2(0, 2.2f));
        stage.Reunites(stage.Found(), level: -3.6f, step: 1.8f, size: 1.6f);
    }
}
