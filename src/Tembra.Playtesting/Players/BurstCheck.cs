using SkiaSharp;
using Tembra.Headless;

namespace Tembra.Playtesting.Players;

/// <summary>Minds a celebration of which next to nothing is seen, as it is off the stage or behind what stands there.</summary>
internal sealed class BurstCheck
{
    private const int Width = 160;
    private const int Height = 100;

    /// <summary>In seconds after it begins. By then it is in full swing.</summary>
    private const double Moment = 0.35;

    /// <summary>The part of it that has to be seen.</summary>
    private const double Least = 0.1;

    private readonly Dictionary<ParticleEmitter, double> begun = [];

    public BurstCheck(TestHost host) => host.Stepped += _ => Look();

    public string? Fault { get; private set; }

    private void Look()
    {
        foreach (var burst in World.FindAll<ParticleEmitter>())
            if (burst.SortingLayer != SortingLayer.Celebration)
                continue;
            else if (!burst.IsPlaying)
                begun.Remove(burst);
            else if (begun.TryAdd(burst, Clock.RealTime + Moment))
                continue;
            else if (Clock.RealTime >= begun[burst])
            {
                begun[burst] = double.PositiveInfinity;
                if (SeenPart(burst) < Least)
                    Fault ??= $"hides its {burst.Owner.Name} at {Clock.RealTime:0.0} s";
            }
    }

    private static double SeenPart(ParticleEmitter burst)
    {
        var alone = Pixels(thing => thing == burst.Owner);
        var with = Pixels(_ => true);
        var color = burst.Color;
        burst.Alpha = 0;
        var without = Pixels(_ => true);
        burst.Color = color;
        var all = alone.Count(pixel => pixel != SKColors.Empty);
        return all == 0 ? 0 : with.Zip(without).Count(pair => pair.First != pair.Second) / (double)all;
    }

    private static SKColor[] Pixels(Func<SceneObject, bool> includes)
    {
        using var image = RenderTarget.CaptureWhere(Camera.Main.View, Width, Height, includes);
        using var bitmap = SKBitmap.FromImage(image);
        return bitmap.Pixels;
    }
}
