using SkiaSharp;
using Tembra.Art.Backdrops;
using Tembra.Headless;

namespace Tembra.Art.Tests.Backdrops;

public sealed class SettingTests
{
    public static TheoryData<string> Names => [.. Setting.All.Select(setting => setting.Name)];

    [Theory, MemberData(nameof(Names))]
    public void A_setting_covers_the_stage_and_something_in_it_moves(string name)
    {
        var setting = Setting.All.Single(setting => setting.Name == name);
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
}
