using Tembra.Art.Sketching;

namespace Tembra.Art.Backdrops;

/// <summary>A place made ready for the stage: one sprite for all that is still, and one for each ornament.</summary>
public class Backdrop(string name, Place place)
{
    /// <summary>Steps by the golden ratio, so that no two ornaments move in time.</summary>
    private const float PhaseStep = 0.618f;

    private readonly Ornament[] moving =
    [
        .. place.Landmarks.SelectMany(landmark => landmark.Moving),
        .. place.Ornaments,
    ];
    private Sprite[]? ornaments;

    public string Name => name;

    public Place Place => place;

    public Sprite Still { get; } =
        Sprite.Painted(name, Screen.Width, Screen.Height, canvas => place.PaintWhole(new Sketch(canvas)));

    /// <summary>A picture of it, in which its landmarks are whole, though nothing moves.</summary>
    public Sprite Picture =>
        field ??= Sprite.Painted(
            $"{name} at rest",
            Screen.Width,
            Screen.Height,
            canvas =>
            {
                var s = new Sketch(canvas);
                place.PaintWhole(s);
                foreach (var part in place.Landmarks.SelectMany(landmark => landmark.Moving))
                    s.Put(part.Draw, part.X, part.Y);
            }
        );

    /// <summary>
    /// Puts it behind everything else, as an object named "Backdrop". In it, each ornament has the name of what it
    /// shows.
    /// </summary>
    public SceneObject Build(SceneObject? parent = null)
    {
        ornaments ??= [.. moving.Select(ornament => Drawn.Sprite("Ornament", ornament.Draw))];
        var root = new SceneObject("Backdrop", parent);
        root.Add(new SpriteRenderer { Sprite = Still, SortingLayer = SortingLayer.Backdrop });
        foreach (var (index, ornament) in moving.Index())
        {
            var thing = new SceneObject(ornament.Shows is [var shown, ..] ? shown.Sprite.Name : "Ornament", root)
            {
                LocalPosition = Drawn.OnStage(ornament.X, ornament.Y),
            };
            thing.Add(new SpriteRenderer { Sprite = ornaments[index], SortingLayer = SortingLayer.Backdrop });
            thing.Add(new Drifter { motion = ornament.Motion, phase = index * PhaseStep % 1 });
        }
        return root;
    }

    public override string ToString() => name;
}
