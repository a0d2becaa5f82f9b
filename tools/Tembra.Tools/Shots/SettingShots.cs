using Tembra.App.Avatars;
using Tembra.Art.Backdrops;
using Tembra.Art.Things;
using Tembra.Games.Kit.Footings;
using Tembra.Headless;

namespace Tembra.Tools.Shots;

/// <summary>
/// Every setting, behind all that a game may put there: the cast, the corner buttons and the green button.
/// </summary>
public sealed class SettingShots() : ShotSource("settings")
{
    public override IEnumerable<Shot> Shots() =>
        Setting.All.Select(setting => new Shot(
            setting.Name,
            () =>
            {
                using var host = new TestHost();
                host.Load(() =>
                {
                    setting.Host.Create(setting.Build()).Owner.Position = Floor.Host;
                    AvatarRig.Create().Owner.Position = Floor.Avatar;
                    Fixtures.AddToGame();
                    new SceneObject("Green Button") { Position = new(6.6f, 0.6f) }.Add(
                        new SpriteRenderer { Sprite = Controls.GreenButton.Fitted(1.7f, 1.7f) }
                    );
                });
                host.Run(3);
                return host.Screenshot();
            }
        ));
}
