using System.Runtime.InteropServices;

namespace Tembra.Engine.Drawing;

/// <summary>
/// Throws out small sprites that fly, spin and fade. Sizes and speeds are in units, angles in degrees.
/// </summary>
public sealed class ParticleEmitter : Renderer
{
    private const int MostParticles = 1000;
    private const int MostThrows = 16;

    /// <summary>In seconds. Within this time a particle has to be noticed.</summary>
    private const float Glance = 0.25f;

    private readonly List<Particle> particles = [];

    // Its own dice, so that decoration never changes what happens in a game.
    private Random? dice;
    private bool emitting;
    private float elapsed;
    private float owed;

    public IReadOnlyList<Sprite> Sprites { get; set; } = [];
    public IReadOnlyList<Color> Colors { get; set; } = [Color.White];

    /// <summary>Particles thrown out at the start of each run.</summary>
    public int Burst { get; set; }

    /// <summary>Particles a second for as long as a run lasts.</summary>
    public float Rate { get; set; }

    public float Duration { get; set; } = 1;
    public bool Loops { get; set; }
    public bool PlaysOnEnable { get; set; } = true;

    /// <summary>Whether it goes on while game time stands still.</summary>
    public bool UsesRealTime { get; set; }

    /// <summary>The box around the object in which particles are born.</summary>
    public Vector2 Area { get; set; }

    /// <summary>How far out particles are born on their way, so that they burst around what is in the middle.</summary>
    public float Rim { get; set; }

    public float Direction { get; set; } = 90;
    public float Spread { get; set; } = 360;
    public (float Min, float Max) Lifetime { get; set; } = (0.6f, 1);
    public (float Min, float Max) Speed { get; set; } = (1, 3);
    public (float Min, float Max) Size { get; set; } = (0.2f, 0.4f);
    public (float Min, float Max) Spin { get; set; }
    public Vector2 Gravity { get; set; }

    /// <summary>The share of its speed that a particle loses in a second.</summary>
    public float Drag { get; set; }

    /// <summary>Where a particle would not be seen. So it is thrown where it soon is, if that can be.</summary>
    public Predicate<Vector2>? IsHidden { get; set; }

    /// <summary>How high up in the world what is thrown may come, if it falls again or slows down.</summary>
    public float Ceiling { get; set; } = float.PositiveInfinity;

    /// <summary>Where a particle ends before its time, as rain does under a roof.</summary>
    public Predicate<Vector2>? IsSheltered { get; set; }

    public Curve SizeOverLife { get; set; } = new((0, 1));
    public Curve AlphaOverLife { get; set; } = new((0.6f, 1), (1, 0));

    public int Count => particles.Count;
    public bool IsPlaying => emitting || particles.Count > 0;

    /// <summary>Called as each run begins.</summary>
    public Action? Started { get; set; }

    public override Bounds LocalBounds => Bounds.Around(Vector2.Zero, Area);

    protected internal override Bounds? Reach
    {
        get
        {
            var reach = new Bounds(Owner.Position, Owner.Position);
            foreach (ref readonly var particle in CollectionsMarshal.AsSpan(particles))
            {
                var size = particle.Sprite.Size;
                var furthest = size.Length() / size.Y * particle.Size * SizeOverLife[particle.Age / particle.Lifetime];
                reach = reach.Union(Bounds.Around(particle.Position, new Vector2(2 * furthest)));
            }
            return reach;
        }
    }

    public void Play()
    {
        (emitting, elapsed) = (true, 0);
        Started?.Invoke();
        Emit(Burst);
    }

    /// <summary>Moves its object to a point of the world, and plays there.</summary>
    public void PlayAt(Vector2 place)
    {
        Owner.Position = place;
        Play();
    }

    /// <summary>Throws out no more; those in flight live out their time.</summary>
    public void Stop() => emitting = false;

    public void Clear()
    {
        particles.Clear();
        Invalidate();
    }

    public void Emit(int count)
    {
        if (Sprites.Count == 0)
            return;

        dice ??= new Random(HashOf(Owner.Position));
        var scale = Math.Abs(Owner.WorldScale.Y);
        for (; count > 0 && particles.Count < MostParticles; count--)
        {
            var (place, velocity) = ThrowInView(scale);
            particles.Add(
                new Particle
                {
                    Sprite = Sprites[dice.Next(Sprites.Count)],
                    Color = Colors[dice.Next(Colors.Count)],
                    Position = place,
                    Velocity = velocity,
                    Size = Roll(Size) * scale,
                    Spin = Roll(Spin),
                    Angle = Spin == default ? 0 : Roll((0, 360)),
                    Lifetime = Roll(Lifetime),
                }
            );
        }
    }

    public override void Draw(DrawContext context)
    {
        context.UseWorld();
        foreach (ref readonly var particle in CollectionsMarshal.AsSpan(particles))
        {
            var life = particle.Age / particle.Lifetime;
            var placing =
                Matrix3x2.CreateScale(particle.Size * SizeOverLife[life] / particle.Sprite.Size.Y)
                * Matrix3x2.CreateRotation(float.DegreesToRadians(particle.Angle));
            placing.Translation = particle.Position;
            context.DrawSprite(particle.Sprite, particle.Color * Color.WithAlpha(Alpha * AlphaOverLife[life]), placing);
        }
    }

    protected override void OnEnable()
    {
        if (PlaysOnEnable)
            Play();
    }

    protected override void OnDisable()
    {
        Stop();
        Clear();
    }

    protected override void OnLateUpdate()
    {
        var seconds = UsesRealTime ? Clock.RealDelta : Clock.Delta;
        if (!IsPlaying || seconds == 0)
            return;

        Fly(seconds);
        if (emitting)
            KeepEmitting(seconds);
        Invalidate();
    }

    private (Vector2 Place, Vector2 Velocity) ThrowInView(float scale)
    {
        var best = Throw(scale);
        for (var thrown = 1; thrown < MostThrows && HiddenPart(best) > 0; thrown++)
            if (Throw(scale) is var next && HiddenPart(next) <= HiddenPart(best))
                best = next;
        return best;
    }

    private int HiddenPart((Vector2 Place, Vector2 Velocity) thrown) =>
        IsHidden is null
            ? 0
            : (IsHidden(thrown.Place) ? 1 : 0) + (IsHidden(thrown.Place + thrown.Velocity * Glance) ? 1 : 0);

    private (Vector2 Place, Vector2 Velocity) Throw(float scale)
    {
        var angle = float.DegreesToRadians(Direction + Spread * Roll((-0.5f, 0.5f)));
        var way = new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * scale;
        var place = Owner.ToWorld(Area * new Vector2(Roll((-0.5f, 0.5f)), Roll((-0.5f, 0.5f)))) + way * Rim;
        return (place, Under(Ceiling - place.Y, way * Roll(Speed)));
    }

    /// <summary>Rises no higher than there is room, or hardly.</summary>
    private Vector2 Under(float room, Vector2 velocity)
    {
        if (float.IsPositiveInfinity(room) || (Drag == 0 && Gravity.Y == 0))
            return velocity;
        room = Math.Max(0, room);
        return velocity with { Y = Math.Min(velocity.Y, MathF.Sqrt(-2 * Gravity.Y * room) + Drag * room) };
    }

    private static int HashOf(Vector2 point) => (int)(point.X * 7919 + point.Y * 104729);

    private void Fly(float seconds)
    {
        foreach (ref var particle in CollectionsMarshal.AsSpan(particles))
        {
            particle.Age += seconds;
            particle.Velocity = (particle.Velocity + Gravity * seconds) * Math.Max(0, 1 - Drag * seconds);
            particle.Position += particle.Velocity * seconds;
            particle.Angle += particle.Spin * seconds;
            if (IsSheltered?.Invoke(particle.Position) == true)
                particle.Age = particle.Lifetime;
        }
        particles.RemoveAll(static particle => particle.Age >= particle.Lifetime);
    }

    private void KeepEmitting(float seconds)
    {
        owed += Rate * seconds;
        Emit((int)owed);
        owed %= 1;

        elapsed += seconds;
        if (elapsed < Duration)
            return;
        if (Loops)
            Play();
        else
            Stop();
    }

    private float Roll((float Min, float Max) range) => float.Lerp(range.Min, range.Max, dice!.NextSingle());

    private struct Particle
    {
        public Sprite Sprite;
        public Color Color;
        public Vector2 Position;
        public Vector2 Velocity;
        public float Size;
        public float Angle;
        public float Spin;
        public float Age;
        public float Lifetime;
    }
}
