using Tembra.Games.Sets.SlotRows;

namespace Tembra.Games.Challenge.Game323;

/// <summary>At the harbour, the child retells who came when, and a sailing boat crosses the bay.</summary>
public sealed class Game323Scene() : ChallengeScene(323, Setting.Harbour.Without("sailboat"), new StoryOrder(level: 4))
{
    public override Sprite Icon => Pictures.Ship;

    protected override Line Story =>
        new("The sailors have so many stories to tell!", "¡Los marineros tienen muchos cuentos que contar!");

    protected override void Build(Stage stage)
    {
        stage.KeepsForEnding();
        stage.Prop(Layout.WashingLine().Furniture!(stage.Scene.Setting), new Vector2(0, 3.4f), order: -8);
        new SlotRow(FrameProps.Banner)
        {
            SlotLevel = 2.2f,
            HomeLevel = -2.6f,
            ScaleInSlot = 0.65f,
            ScaleAtHome = 0.8f,
        }.Build(stage);
        stage.Travels(
            stage.Prop(Pictures.Boat, new Vector2(-4, 0.2f), size: 1.6f, order: -12).Animated(Motions.Sway),
            new Vector2(4, 0.2f),
            Sounds.Wave
        );
    }
}
