using Tembra.Art.Backdrops;
using Tembra.Headless;

namespace Tembra.Tools.Shots;

/// <summary>Every setting, with its host where a game puts it.</summary>
public sealed class SettingShots() : ShotSource("settings")
{
    private static readonly Vector2 HostPlace = new(-6.5f, -3.9f);

    public override IEnumerable<Shot> Shots() =>
        Setting.All.Select(setting => new Shot(
            setting.Name,
            () =>
            {
                using var host = new TestHost();
                host.Load(() => setting.Host.Create(setting.Build()).Owner.Position = HostPlace);
                host.Run(1);
                return host.Screenshot();
            }
        ));
}
