/*
 * Asks which crate goes with a group, while a loaded tractor crosses the farm between the group
 * and the crates. The controller's rules have the demonstration run by signal, and
 * DemonstratesBySignal supplies it. The trailer and its boxes are attached to the tractor, so the
 * load moves as one.
 */
namespace Tembra.Games.Guided.Game554;

/// <summary>
/// On the farm, the child finds the crate that goes with a group, and the tractor hauls its load a stretch further.
/// </summary>
public sealed class Game554Scene() : GuidedScene(554, Setting.Farm, new Sorting(level: 3))
{
    private const float Lane = -1.5f;

    protected override Line Story => new("The tractor has a lot to deliver!", "¡El tractor tiene mucho que repartir!");

    /// <summary>
    /// One round beyond the graded ones makes room for the demonstration.
    /// </summary>
    protected override int RoundCount => GuidedController.GradedChallenges + 1;

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Override_GP_Game_554_ChallangeController());
        stage.Subjects(new() { Area = new(new(-4.2f, 1), new(4.2f, 3.5f)), OnLine = true });
        stage.FramedOptions(game, FrameProps.Crate, new() { Size = new(2.4f), Layout = Layout.Ground(-3.8f) });
        stage.DemonstratesBySignal(game);
        stage.Reunites(round => round.Answer, level: -3.8f, step: 2.2f, size: 1.8f);
        var tractor = stage.Standing(Pictures.Tractor, new Vector2(2.6f, Lane), size: 1.8f);
        // Places are given on the stage, not measured from the tractor. The trailer starts 4.45 -
        // 2.6 = 1.85 behind it and keeps that gap.
        stage.Prop(Wagons.Trailer, new Vector2(4.45f, Lane), parent: tractor);
        foreach (var x in (float[])[4.1f, 4.75f])
            stage.Prop(Pictures.Box, new Vector2(x, Lane + 1.3f), size: 0.8f, tractor, order: -1);
        // The whole way is 2.6 + 3.8 = 6.4 to the left, so the trailer would end at 4.45 - 6.4 =
        // -1.95.
        stage.Travels(tractor, new Vector2(-3.8f, Lane), Sounds.Chug);
    }
}
