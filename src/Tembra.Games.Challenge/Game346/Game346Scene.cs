/*
 * Builds a coconut table, gives it to the controller that runs the rounds, and then adds what
 * follows a right answer and the whole game. The balloon with the number bursts after each round
 * except the last, because the ending still needs it to fly away. Only after that does the crab
 * cross the beach.
 */
using Tembra.Games.Challenge.Sets.Coconuts;

namespace Tembra.Games.Challenge.Game346;

/// <summary>
/// At a stall on the beach, the child fills two big baskets for each order, and a crab scuttles along with joy.
/// </summary>
public sealed class Game346Scene()
    : ChallengeScene(346, Setting.Beach.Without("parasol"), new NumberPairs(level: 4, Pictures.Coconut))
{
    private const int PerSide = 9;

    public override Sprite Icon => Pictures.PalmTree;

    protected override Character Host => Character.Sovi;

    protected override Line Story => new("Everyone on the beach wants coconuts!", "¡Todos en la playa quieren cocos!");

    protected override void Build(Stage stage)
    {
        var table = new CoconutTable(
            stage,
            PerSide,
            Holders.Balloon(Hue.Red),
            new Vector2(0, 2.3f),
            () => new Game346_InteractionManager()
        );
        table.Write(new Game346_ChallengeController { table = table });
        // The last one flies off.
        foreach (var round in stage.Rounds.SkipLast(1))
            round
                .Correct.After.Effect(Fx.Pop, table.number, 2)
                .Sound(Sounds.Pop)
                .Signal(() => table.number.Picture().Alpha = 0, "burst");
        var crab = stage.Standing(Pictures.Crab, new Vector2(-3.6f, -4), size: 1);
        // As a child of the crab the coconut travels along with it, and it stays hidden until the
        // ending shows it.
        var treat = stage
            .Prop(Pictures.Coconut, crab.Position + new Vector2(-0.95f, 0.25f), size: 0.65f, parent: crab)
            .Hidden();
        stage.Ending.Before.Move(table.number, new Vector2(0, 8), 2).Show(treat).Sound(Sounds.Munch);
        // The crab keeps its height and goes from x = -3.6 to x = 3.6.
        stage.Travels(crab, to: new Vector2(3.6f, -4), Sounds.Steps);
    }
}
