/*
 * Checks each backdrop for what a scene relies on: an opaque, gently moving picture, landmarks
 * clear of the play area, and a stated ground tone and bank height that match the pixels. Theories
 * receive setting names, and Find turns a name back into its setting. Most checks draw the setting
 * to a bitmap and measure colours with Distance; the landmark check draws one landmark at a time
 * in Seen. Stage units run from -8 to 8 across and from -5 to 5 upwards, while pixels count down
 * from the top left.
 */
using SkiaSharp;
using Tembra.Art.Backdrops;
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using Tembra.Headless;

namespace Tembra.Art.Tests.Backdrops;

public sealed class SettingTests
{
    /// <summary>What stands in front of every setting, in stage pixels.</summary>
    private static readonly (string Name, SKRectI Area)[] Occupied =
    [
        ("the play", new(224, 40, 1056, 712)),
        ("the host", new(36, 430, 204, 712)),
        ("the child", new(1084, 430, 1252, 712)),
        ("the stop sign", new(17, 8, 111, 118)),
        ("the star bar", new(137, 22, 350, 81)),
        ("the gear", new(1188, 16, 1264, 92)),
    ];

    public static TheoryData<string> Names => [.. Setting.All.Select(setting => setting.Name)];

    public static TheoryData<string> WithBanks =>
        [.. Setting.All.Where(setting => setting.Place.HasBanks).Select(setting => setting.Name)];

    /// <summary>
    /// At most a tenth of the pixels may differ after 1.3 seconds, here 6400 of 64000, so movement
    /// exists but stays small.
    /// </summary>
    [Theory, MemberData(nameof(Names))]
    public void A_setting_covers_the_stage_and_something_in_it_moves(string name)
    {
        var setting = Find(name);
        using var host = new TestHost();
        host.Load(() => setting.Build());

        using var still = SKBitmap.FromImage(setting.Still.ToImage(160, 100));
        using var before = SKBitmap.FromImage(host.Screenshot(320, 200));
        host.Run(1.3);
        using var after = SKBitmap.FromImage(host.Screenshot(320, 200));

        Assert.DoesNotContain(still.Pixels, pixel => pixel.Alpha < 250);
        var moved = before.Pixels.Zip(after.Pixels).Count(pair => pair.First != pair.Second);
        Assert.InRange(moved, 1, before.Pixels.Length / 10);
    }

    /// <summary>
    /// A landmark may reach into an occupied area only if all that is seen of it there lies within
    /// the board. Without a board the comparison with true fails, so any overlap counts.
    /// </summary>
    [Theory, MemberData(nameof(Names))]
    public void No_landmark_is_in_the_way(string name)
    {
        var place = Find(name).Place;
        var hidden =
            from landmark in place.Landmarks
            from occupied in Occupied
            let seen = Seen(landmark, occupied.Area)
            where !seen.IsEmpty && place.Board?.Contains(OnStage(seen)) != true
            select $"{landmark.Name} is behind {occupied.Name}";

        Assert.Empty(hidden);
    }

    [Theory, MemberData(nameof(Names))]
    public void A_setting_knows_the_tone_of_its_ground(string name)
    {
        var setting = Find(name);
        using var picture = SKBitmap.FromImage(setting.Still.ToImage(160, 100));
        // Water that reaches below -3 is sampled at its centre, other ground at (0, -3.4). At 10
        // pixels per unit that is column 80, about row 84.
        var at = setting.Place.Water is { Min.Y: < -3 } pond ? pond.Center : new Vector2(0, -3.4f);
        var tone = picture.GetPixel((int)(10 * (at.X + 8)), (int)(10 * (5 - at.Y)));

        var stated = setting.Place.Behind.Value;
        Assert.True(Distance(tone, stated) < 50, $"{tone} is stated as {stated}");
    }

    /// <summary>
    /// Compares the colours 0.15 units, or 12 pixels, above and below the stated edge. One of the
    /// nine places may show no clear step.
    /// </summary>
    [Theory, MemberData(nameof(WithBanks))]
    public void A_setting_knows_how_far_up_its_banks_reach(string name)
    {
        const float Away = 0.15f;
        var setting = Find(name).Cleared;
        using var picture = SKBitmap.FromImage(setting.Still.ToImage(1280, 800));
        float[] places = [-7.5f, -6.5f, -5.5f, -4.5f, 0.1f, 4.5f, 5.5f, 6.5f, 7.5f];

        var seen = places.Count(x =>
        {
            var edge = setting.Place.FarEdge(x);
            return Distance(ToneAt(x, edge + Away), ToneAt(x, edge - Away)) > 12;
        });
        Assert.InRange(seen, places.Length - 1, places.Length);

        SKColor ToneAt(float x, float y)
        {
            var at = Screen.ToPixels(new Vector2(x, y));
            return picture.GetPixel((int)at.X, (int)at.Y);
        }
    }

    [Fact]
    public void A_scene_can_leave_out_landmarks_and_whatever_looks_like_an_answer()
    {
        var orchard = Setting.Orchard;

        // Without takes out one landmark by its exact name, so the apple trees stay;
        // WithoutLookalikes goes by the picture and takes both.
        Assert.Equal(["apple trees", "lemons"], Landmarks(orchard.Without("apples")));
        Assert.Equal(["lemons"], Landmarks(orchard.WithoutLookalikes([Cards.Picture(Pictures.Apple, Hue.At(1))])));
        // Nothing in the orchard looks like a whale, so the very same instance comes back.
        Assert.Same(orchard, orchard.WithoutLookalikes([Pictures.Whale]));
        Assert.Empty(Landmarks(orchard.Cleared));
        Assert.NotEmpty(orchard.Cleared.Place.Ornaments);
        Assert.Throws<ArgumentException>(() => orchard.Without("aples"));
        Assert.DoesNotContain(orchard.Cleared, Setting.All);

        static IEnumerable<string> Landmarks(Setting setting) => setting.Place.Landmarks.Select(mark => mark.Name);
    }

    private static Setting Find(string name) => Setting.All.Single(setting => setting.Name == name);

    /// <summary>
    /// The box around what the eye sees of a landmark in an area, which leaves out shade and the edge of its glow.
    /// </summary>
    private static SKRectI Seen(Landmark landmark, SKRectI area)
    {
        // The surface has the size of the stage, so the occupied areas can be used as pixel
        // coordinates without scaling.
        using var surface = SKSurface.Create(new SKImageInfo((int)Screen.Width, (int)Screen.Height));
        var sketch = new Sketch(surface.Canvas);
        landmark.Draw(sketch);
        foreach (var part in landmark.Moving)
            sketch.Put(part.Draw, part.X, part.Y);

        using var pixels = surface.PeekPixels();
        // The first pixel has to replace the empty box, because a union with it would stretch the
        // result to the corner at 0, 0.
        var seen = SKRectI.Empty;
        for (var y = area.Top; y < area.Bottom; y++)
        for (var x = area.Left; x < area.Right; x++)
            if (pixels.GetPixelColor(x, y).Alpha > 150)
                seen = seen.IsEmpty ? new(x, y, x + 1, y + 1) : SKRectI.Union(seen, new(x, y, x + 1, y + 1));
        return seen;
    }

    /// <summary>
    /// Straight-line distance in red, green and blue; alpha is ignored.
    /// </summary>
    private static float Distance(SKColor a, SKColor b) =>
        new Vector3(a.Red - b.Red, a.Green - b.Green, a.Blue - b.Blue).Length();

    private static Bounds OnStage(SKRectI box) => Place.Area(box.Left, box.Top, box.Right, box.Bottom);
}
