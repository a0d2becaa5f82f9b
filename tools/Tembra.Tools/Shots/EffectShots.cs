/*
 * Finds the effects by reflection over the public static fields of Fx, so a new field of that type
 * gets a shot by itself. Rendering a shot builds its own host, paints a plain sky, plays the
 * effect in the middle and runs for 0.4 seconds. Shots share no scene and can be rendered in any
 * order.
 */
using System.Reflection;
using Tembra.Art.Effects;
using Tembra.Headless;

namespace Tembra.Tools.Shots;

/// <summary>Each effect, a moment after it has started.</summary>
public sealed class EffectShots() : ShotSource("effects")
{
    public override IEnumerable<Shot> Shots() =>
        typeof(Fx)
            .GetFields(BindingFlags.Public | BindingFlags.Static)
            .Select(field => field.GetValue(null))
            .OfType<Effect>()
            .Select(effect => new Shot(
                effect.Name.Replace(' ', '-'),
                () =>
                {
                    using var host = new TestHost();
                    host.Load(() =>
                    {
                        // Gives the effect a plain backdrop that covers 1280 by 800.
                        new SceneObject("Sky").Add(
                            new SpriteRenderer
                            {
                                Sprite = Sprite.Painted(
                                    "sky",
                                    1280,
                                    800,
                                    canvas => canvas.DrawColor(Color.Hex("#5FB8EE"))
                                ),
                            }
                        );
                        effect.PlayAt(Vector2.Zero, scale: 1.5f);
                    });
                    host.Run(0.4);
                    return host.Screenshot();
                }
            ));
}
