using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Accessibility.Captions;

/// <summary>
/// Gives a scene its captions: the band along the bottom, and the switch and sizes in the gear's panel.
/// </summary>
public static class CaptionRig
{
    private const int BandOrder = 9;
    private static readonly Vector2 BandPlace = new(0, -4.5f);

    /// <summary>
    /// Captions every voice that is heard in the scene, most with their own words, and some from a file.
    /// </summary>
    public static SRTRenderer Add(params IReadOnlyList<CaptionFile> files) =>
        SceneObject.Build(() =>
        {
            var root = new SceneObject("Captions") { ScreenSpace = true };
            var band = new SceneObject("Caption Band", root) { Position = BandPlace }.Add(
                new CaptionBand
                {
                    SortingLayer = SortingLayer.UI,
                    Order = BandOrder,
                    Alpha = 0,
                }
            );
            var renderer = root.Add(new SRTRenderer(root.Add(new SRTExtractor(files)), band));
            AddControls(root, renderer);
            return renderer;
        });

    private static void AddControls(SceneObject root, SRTRenderer renderer)
    {
        var sizes = root.Add(new ToggleCaptionSettings(renderer));
        var onAndOff = root.Add(new SwitchToggle(sizes));
        var heading = new Row
        {
            Gap = Space.Small,
            Children =
            [
                new Icon(Icons.Captions, Shades.Text, Space.Wide),
                new Heading("Captions") { Grow = 1 },
                onAndOff.toggle,
            ],
        };
        var section = new Column
        {
            Children = [new Column { Gap = Space.Medium, Children = [new Divider(), heading] }, sizes.Drawer],
        };
        root.Add(new Lodger(Fixtures.Gear().soundControlPanel.Require<Card>().Add(section)));
    }

    /// <summary>The gear outlives the scene, whose controls must leave its panel with it.</summary>
    private sealed class Lodger(Element section) : Component
    {
        protected override void OnDestroy() => section.Remove();
    }
}
