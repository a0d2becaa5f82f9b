/*
 * Sets up a letter puzzle on a shared Machine, which shows the row of panes and is run by the
 * controller. The machine comes first because the controller takes its body as the place for
 * rewards, and Runs comes after the controller that it is given.
 */
using Tembra.Games.Sets.Machines;
using Tembra.Games.Sets.Readings;

namespace Tembra.Games.Challenge.Game523;

/// <summary>
/// The alphabet machine has lost a letter from one of its three windows, and each one put back lights a bulb.
/// </summary>
public sealed class Game523Scene() : ChallengeScene(523, Setting.LunarWorkshop, new AlphabetOrder(level: 4))
{
    protected override Line Story =>
        new("My alphabet machine keeps skipping letters!", "¡Mi máquina del abecedario se salta letras!");

    protected override void Build(Stage stage)
    {
        var machine = new Machine(stage, Hue.Purple, new Vector2(620, 230));
        machine.Row(pane: new Vector2(2.1f));
        var game = stage.Controller(new Game_523_ChallengeController { rewardPosition = machine.Body });
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = Holders.Block,
                Size = new(2.2f),
                Layout = Layout.Ground(-3.8f),
            }
        );
        machine.Runs(game);
        stage.ReunitesLetters(level: -3.6f);
        // Each round has a bulb of its own, placed by InRow at steps of 1.2 and 1.8 above the
        // machine's middle, so the row widens with the number of rounds.
        stage.Earns(
            round =>
                stage.Prop(
                    Pictures.LightBulb,
                    Machine.Middle + new Vector2(stage.InRow(round, step: 1.2f), 1.8f),
                    size: 1,
                    order: -13
                ),
            Sounds.Ding
        );
    }
}
