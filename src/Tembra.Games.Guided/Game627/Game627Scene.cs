/*
 * Sets a story read page by page at the harbour, with the answers in crates and a row of coins
 * that fills as rounds are solved. The controller is made first, because both the framed options
 * and the demonstration are tied to it.
 */
namespace Tembra.Games.Guided.Game627;

/// <summary>At the harbour, the child hears a story of a voyage, and gathers a gold coin for every answer.</summary>
public sealed class Game627Scene() : GuidedScene(627, Setting.Harbour, new PageByPage(level: 2))
{
    public override Sprite Icon => Pictures.TreasureChest;

    protected override Line Story =>
        new("This book is about a hunt for treasure.", "En este libro, Gato busca un tesoro.");

    protected override int RoundCount => GuidedController.GradedChallenges + 1;

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Override_GP_Game_627_ChallangeController());
        stage.FramedOptions(game, FrameProps.Crate, new() { Size = new(2.6f, 2.4f), Layout = Layout.Ground(-3.1f) });
        stage.ReadsAlong(Hue.Red);
        // Goes with the controller's DemoBySignal rules, under which the demonstration waits for a
        // signal from the timeline.
        stage.DemonstratesBySignal(game);
        stage.Gathers(
            round =>
                stage.Prop(Pictures.Coin, new Vector2(stage.InRow(round, step: 0.8f), -3.6f), size: 0.7f, order: 5),
            Sounds.Coin
        );
        stage.Reunites([Actor.Cat.Portrait, .. stage.Found()], level: -3);
    }
}
