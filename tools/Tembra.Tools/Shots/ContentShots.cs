using Tembra.Hosting;
using Tembra.Playtesting;

namespace Tembra.Tools.Shots;

/// <summary>The start scene, and the door icons and screenshots as the backend serves them.</summary>
public sealed class ContentShots() : ShotSource("content")
{
    public override IEnumerable<Shot> Shots()
    {
        using var app = new TestApp();
        app.Launch();
        app.Step(2);
        yield return new Shot("start", () => app.Screenshot());

        foreach (var picture in DownloadableContent.Items().Where(item => item.Asset != ""))
            yield return new Shot(picture.Name, () => ImageCodec.Decode(picture.Files[0].Read())!);
    }
}
