using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Sets.SlotRows;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game323;

/// <summary>At the harbour, the child retells who came when, and a fishing boat crosses the bay.</summary>
public sealed class Game323Scene() : ChallengeScene(323, Setting.Harbour.Without("sailboat"), new StoryOrder(level: 4))
{
    public override Sprite Icon => Pictures.Ship;

    protected override Line Story =>
        new("The sailors have so many stories to tell!", "¡Los marineros tienen muchos cuentos que contar!");

    private static Sprite FishingBoat =>
        Drawn.Sprite(
            "fishing boat",
            s =>
            {
                s.Line("M14-24V-104M14-100L58-62M14-100L-62-26", Paints.Bark, 5);
                s.Solid(Curve("M34-62H82Q84-30 58-24Q32-30 34-62Z"), Paints.Linen.Alpha(0.8f), 3);
                s.Line("M46-60V-30M58-60V-26M70-60V-30M36-50H80M38-38H78", Paints.Steel, 2);
                s.Bold(Box(-46, -64, 44, 46, 4), Paints.Linen, 3);
                s.Flat(Box(-34, -54, 22, 18, 3), Paints.Water);
                s.Bold(Box(-52, -72, 56, 10, 4), Paints.Cherry, 3);
                s.Bold(Curve("M-72-24H40Q62-26 84-38Q78 0 54 16H-56Q-70 0-72-24Z"), Paints.Cobalt, 4);
                s.Flat(Oval(-6, -4, 17, 8) + Polygon(-20, -4, -34, -14, -34, 6), Paints.Linen);
            }
        );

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
            stage.Prop(FishingBoat, new Vector2(-4, -0.3f), order: -12).Animated(Motions.Sway),
            new Vector2(4, -0.3f),
            Sounds.Wave
        );
    }
}
