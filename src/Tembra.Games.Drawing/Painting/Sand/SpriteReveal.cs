namespace Tembra.Games.Drawing.Painting.Sand;

/// <summary>
/// Each time its object is shown, a hand appears in a puff, writes a numeral in the sand, and is gone again.
/// </summary>
public abstract class SpriteReveal : Component
{
    private const float HandRest = 1;
    private const double HandFadeTime = 0.3;
    private const float LongestStep = 0.08f;

    // Given by the staging. The hand's pivot is its fingertip.
    public IReadOnlyList<BezierPath> strokes = [];
    public RevealedNumber numberImage = null!;
    public SpriteRenderer handSprite = null!;
    public Poof poof = null!;
    public AudioSource audioSource = null!;

    public AudioClip poofAudio = Sounds.Poof;
    public AudioClip sandDrawAudio = Sounds.Scribble;

    /// <summary>In units a second.</summary>
    public float speed = 1.85f;

    private bool startHandMovement;
    private int stroke;
    private float distanceTravelled;

    public bool isObjectRevealved => stroke == strokes.Count;

    /// <summary>Seconds from its appearing until the numeral is whole.</summary>
    public double Duration => HandRest + strokes.Sum(path => path.Length) / speed;

    public void HideNumber(double seconds) => numberImage.FadeTo(0, seconds);

    protected override void OnEnable()
    {
        (handSprite.Owner.Position, handSprite.Alpha, numberImage.Alpha) = (strokes[0].Points[0], 0, 1);
        ShowHands();
        StartRoutine(() => WaitForTime(HandRest));
    }

    protected override void OnDisable()
    {
        (startHandMovement, stroke, distanceTravelled) = (false, 0, 0);
        numberImage.Clear();
    }

    protected override void OnUpdate()
    {
        if (!startHandMovement)
            return;
        var path = strokes[stroke];
        if (distanceTravelled == 0)
            numberImage.BeginStroke(path.Points[0]);
        // A hand that goes far within one frame still follows the curve.
        var reached = Math.Min(distanceTravelled + speed * (float)Clock.Delta, path.Length);
        while (distanceTravelled < reached)
        {
            distanceTravelled = Math.Min(distanceTravelled + LongestStep, reached);
            numberImage.Uncover(handSprite.Owner.Position = path.PointAt(distanceTravelled));
        }
        audioSource.Volume = GameVolume.Level;
        if (!audioSource.IsPlaying)
            audioSource.PlayOneShot(sandDrawAudio);
        if (distanceTravelled < path.Length)
            return;

        (stroke, distanceTravelled) = (stroke + 1, 0);
        startHandMovement = !isObjectRevealved;
        if (isObjectRevealved)
            HideHands();
    }

    private async Task WaitForTime(double seconds)
    {
        await Delay(seconds);
        startHandMovement = true;
    }

    private void ShowHands() => Puff(handAlpha: 1);

    private void HideHands() => Puff(handAlpha: 0);

    private void Puff(float handAlpha)
    {
        poof.PlayAt(handSprite.Owner.Position);
        audioSource.Stop();
        audioSource.Volume = GameVolume.Level;
        audioSource.PlayOneShot(poofAudio);
        handSprite.FadeTo(handAlpha, HandFadeTime);
    }
}

/// <summary>Shows and hides the numeral of the current challenge, on the timeline's signals.</summary>
public abstract class SpriteRevealController : Component
{
    private const double FadeTime = 0.3;
    private const double SwitchOffDelay = 0.4;

    /// <summary>One for each challenge, in order.</summary>
    public List<SceneObject> NumeralsGO { get; } = [];

    private SceneObject? Current => NumeralsGO.ElementAtOrDefault(World.Find<GameController>()!.currentChallengeId - 1);

    public void RevealNumber() => Current?.Active = true;

    public void HideNumber()
    {
        if (Current is not { } numeral)
            return;
        numeral.Require<SpriteReveal>().HideNumber(FadeTime);
        DisableNumberGO(numeral);
    }

    private void DisableNumberGO(SceneObject numeral) => After(SwitchOffDelay, () => numeral.Active = false);
}
