using System.Collections.Concurrent;
using SkiaSharp;
using Tembra.Art.Characters.Troupe;
using Tembra.Art.Sketching;
using Tembra.Art.Things;

namespace Tembra.Art.Characters;

/// <summary>
/// Somebody who acts in stories and games without a rig: a still picture for each stance, in the hosts' style.
/// </summary>
public sealed class Actor
{
    public static readonly Actor Rabbit = new(new Rabbit());
    public static readonly Actor Frog = new(new Frog());
    public static readonly Actor Bear = new(new Bear());
    public static readonly Actor Owl = new(new Owl());
    public static readonly Actor Penguin = new(new Penguin());
    public static readonly Actor Seal = new(new Seal());
    public static readonly Actor Cat = new(new Cat());
    public static readonly Actor Parrot = new(new Parrot());
    public static readonly Actor Mouse = new(new Mouse());
    public static readonly Actor Dragon = new(new Dragon());
    public static readonly Actor Fox = new(new Fox());
    public static readonly Actor Pig = new(new Pig());
    public static readonly Actor Sheep = new(new Sheep());
    public static readonly Actor Hen = new(new Hen());
    public static readonly Actor Chick = new(new Chick());
    public static readonly Actor Duck = new(new Duck());
    public static readonly Actor Hedgehog = new(new Hedgehog());
    public static readonly Actor Turtle = new(new Turtle());
    public static readonly Actor Snail = new(new Snail());
    public static readonly Actor Snowman = new(new Snowman());
    public static readonly Actor Moose = new(new Moose());
    public static readonly Actor Robot = new(new Robot());
    public static readonly Actor Fairy = new(new Fairy());
    public static readonly Actor Elf = new(new Elf());
    public static readonly Actor Farmer = new(new Farmer());
    public static readonly Actor Cook = new(new Cook());
    public static readonly Actor Doctor = new(new Doctor());
    public static readonly Actor Builder = new(new Builder());
    public static readonly Actor Teacher = new(new Teacher());
    public static readonly Actor Grandma = new(new Grandma());
    public static readonly Actor Grandpa = new(new Grandpa());
    public static readonly Actor Woman = new(new Woman());
    public static readonly Actor Man = new(new Man());

    public static IReadOnlyList<Actor> All { get; } =
    [
        Rabbit,
        Frog,
        Bear,
        Owl,
        Penguin,
        Seal,
        Cat,
        Parrot,
        Mouse,
        Dragon,
        Fox,
        Pig,
        Sheep,
        Hen,
        Chick,
        Duck,
        Hedgehog,
        Turtle,
        Snail,
        Snowman,
        Moose,
        Robot,
        Fairy,
        Elf,
        Farmer,
        Cook,
        Doctor,
        Builder,
        Teacher,
        Grandma,
        Grandpa,
        Woman,
        Man,
    ];

    /// <summary>Who plays a thing of the catalogue, if anybody does.</summary>
    public static Actor? Playing(Thing role) =>
        All.FirstOrDefault(actor =>
            actor.Name.Equals(role.English.Name.Replace(" ", ""), StringComparison.OrdinalIgnoreCase)
        );

    private readonly Figure figure;

    /// <summary>Scenes are found on several threads, and some ask for a picture at once.</summary>
    private readonly ConcurrentDictionary<Stance, Sprite> pictures = [];

    private Actor(Figure figure) => this.figure = figure;

    public string Name => figure.GetType().Name;

    /// <summary>With its pivot between the feet.</summary>
    public Sprite In(Stance stance) =>
        pictures.GetOrAdd(stance, _ => Drawn.Sprite($"{Name} {stance}", s => Paint(s, stance)));

    /// <summary>Standing by itself, with its pivot in the middle, as a card or a cover shows it.</summary>
    public Sprite Portrait => In(Stance.Stands).WithPivot(0.5f, 0.5f);

    /// <summary>Head and shoulders, for a small picture in which the face counts.</summary>
    public Sprite Bust
    {
        get
        {
            const float Shown = 0.66f;
            var whole = In(Stance.Stands);
            var (painted, size) = (whole.PaintedBounds, whole.PixelSize);
            var (width, height) = (painted.Width * Screen.PixelsPerUnit, painted.Height * Screen.PixelsPerUnit * Shown);
            var (left, top) = (painted.Min.X - whole.Bounds.Min.X, whole.Bounds.Max.Y - painted.Max.Y);
            return Composed.Painted(
                $"{Name} bust",
                width,
                height,
                canvas =>
                {
                    canvas.ClipRect(Composed.Around(0, 0, width, height));
                    canvas.Translate(
                        -width / 2 - left * Screen.PixelsPerUnit,
                        -height / 2 - top * Screen.PixelsPerUnit
                    );
                    whole.Draw(canvas, SKRect.Create(size.X, size.Y));
                }
            );
        }
    }

    /// <summary>Paints it about the point between its feet, as large as it is beside the others.</summary>
    internal void Paint(Sketch s, Stance stance, Action<Sketch>? front = null)
    {
        using var _ = s.At(0, 0, figure.Size);
        Still.Paint(s, figure, stance, front);
    }

    public override string ToString() => Name;
}
