using Tembra.Games.Sets.SlotRows;

namespace Tembra.Games.Challenge.Game1322;

/// <summary>In the tree house, the child retells who came when.</summary>
public sealed class Game1322Scene() : ChallengeScene(1322, Setting.TreeHouse.Without("cabin"), new StoryOrder(level: 1))
{
    public override Sprite Icon => Pictures.Squirrel;

    protected override Line Story =>
        new("Help me put my story pictures back in order!", "¡Ayúdame a ordenar los dibujos de mis cuentos!");

    protected override void Build(Stage stage)
    {
        stage.Prop(SlotRow.Board(740, 250, legs: 70), new Vector2(0, 0.9f), order: -9);
        new SlotRow(_ => Holders.Frame) { SlotLevel = 0.9f }.Build(stage);
    }
}
