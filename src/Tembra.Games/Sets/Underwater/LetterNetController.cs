/*
 * Carries the right letter of a challenge from its place to the net, in steps that are timed by
 * waits and not by the ends of the motions. `CatchLetter` raises the net and starts
 * `ReleaseLetter`, which lets the letter float to the machine, swaps it for the one shared
 * `rammedLetter`, and has that fly to the opening. There the caught letter of the challenge
 * replaces it. `OnChallengeStarting` must run before each catch, as it puts the shared letter back
 * and resets `pathTime`. The other public methods set triggers, fades and visibility for the
 * timeline.
 */
namespace Tembra.Games.Sets.Underwater;

/// <summary>
/// A game under water in which the right letter floats to the avatar's machine, which rams it into the host's net.
/// A game says when, by calling <see cref="CatchLetter"/>.
/// </summary>
public abstract class LetterNetController : ChallengeController
{
    /// <summary>Seconds from the release of a letter until the net is lowered.</summary>
    public const double JourneyTime = FloatTime + RamTime + NetTime;

    /// <summary>
    /// Must outlast the path of the letter, which takes 1 / `PathSpeed`, so about 1.43 seconds. If
    /// it were shorter, the swap would come before the letter is at the machine.
    /// </summary>
    private const double FloatTime = 1.5;
    private const double RamTime = 0.4;
    /// <summary>
    /// Longer than `FlightTime`, so that the letter has been in the net for about 0.2 seconds when
    /// the net goes down.
    /// </summary>
    private const double NetTime = 0.7;
    private const double FlightTime = 0.5;
    private const double GrassFadeTime = 0.3;
    private const float PathSpeed = 0.7f;
    private const float SeaBed = -4.5f;

    public required LetterNet net;
    public Vector2 rammedLetterInitialScale = new(1.04f);
    public Vector2 scaleAfterRelease = new(1.6f);
    public Vector2 scaleAfterRamm = new(0.49f);
    public Vector2 letterInitialPos = new(0, 0.7f);
    public Vector2 letterInitialScale = new(0.9f);

    private Vector2 rammedLetterInitialPos;
    private float pathTime;

    /// <summary>
    /// Challenges count from 1, the lists from 0.
    /// </summary>
    protected AlphabetAniHolder Animators => net.alphabetAnim[ChallengeId - 1];

    /// <summary>Whether the letter stays as large at the machine as it was on its way there.</summary>
    protected virtual bool KeepsScaleAtRam => false;

    private List<SceneObject> RightLetters =>
        [.. Options.Where(option => option.IsCorrect).Select(option => option.interactionObject)];

    protected override void OnCreate()
    {
        base.OnCreate();
        rammedLetterInitialPos = net.rammedLetter.Position;
    }

    protected override void OnChallengeStarting(int challenge)
    {
        (net.rammedLetter.Position, net.rammedLetter.Scale) = (rammedLetterInitialPos, rammedLetterInitialScale);
        // `SetPath` runs only while this is below 1, so a letter would not move in a new challenge
        // if it kept the old value.
        pathTime = 0;
    }

    public void ActivateLetterWiggle() => Array.ForEach(Animators.alphabet, letter => letter.Enabled = true);

    public void DeactivateLetterWiggle() => Array.ForEach(Animators.alphabet, letter => letter.Enabled = false);

    public virtual void ActivateBubbles() => net.bubbles[ChallengeId - 1].Active = true;

    public void Deactivatebubbles() => net.bubbles[ChallengeId - 1].Active = false;

    public void JellyFishSwim() => Array.ForEach(Animators.jellyfish, jellyfish => jellyfish.SetTrigger("Swim"));

    public void JellyFishLeave() => Array.ForEach(Animators.jellyfish, jellyfish => jellyfish.SetTrigger("Leave"));

    public void FadeInMIddleGrass() => Fade(net.middleGrass, 1, GrassFadeTime);

    /// <summary>
    /// Stops at half, so the grass gets thin but stays visible.
    /// </summary>
    public void FadeOutMiddleGrass() => Fade(net.middleGrass, 0.5f, GrassFadeTime);

    public void PlimboNetDown() => net.drPlimo.SetTrigger("Idle");

    public void AvatarMachineIdle() => net.avatarMachine.SetTrigger("Idle");

    public void AvatarMachinePropellar() => AvatarMachineIdle();

    public void AvatarMachineRamm() => net.avatarMachine.SetTrigger("Ramm");

    /// <summary>The rammed letter takes the place of the right option.</summary>
    public void DeactivateCorrectOption()
    {
        foreach (var letter in RightLetters)
        {
            net.rammedLetter.Position = letter.Position;
            (net.rammedLetter.Active, letter.Active) = (true, false);
        }
    }

    /// <summary>Raises the net and sends the right letter on its way, while the game goes on.</summary>
    public void CatchLetter()
    {
        net.drPlimo.SetTrigger("NetUp");
        ShowFrontAvatar();
        DeactivateLetterWiggle();
        Run(ReleaseLetter);
        ActivateBubbles();
    }

    /// <summary>
    /// The order matters: float, swap, ram, flight, net down. The real letter goes back to its
    /// place and size last, when it is inactive and its picture clear, so that nobody sees it jump.
    /// </summary>
    private async Task ReleaseLetter()
    {
        Deactivatebubbles();
        var rammed = net.rammedLetter;
        foreach (var letter in RightLetters)
        {
            _ = StartRoutine(() =>
                SetPath(letter, letter.Position, letter.Position with { Y = SeaBed }, rammed.Position)
            );
            await WaitForSecondAsync(FloatTime);
            rammed.Picture().Sprite = letter.Picture().Sprite;
            if (KeepsScaleAtRam)
                rammed.Scale = letter.WorldScale;
            (rammed.Active, letter.Active) = (true, false);
            _ = rammed.Play(Motions.From(Vector2.Zero, letter.WorldScale.X / rammed.WorldScale.X));

            // Refreshing the options' visibility would otherwise bring the letter back.
            letter.Picture().Alpha = 0;
            AvatarMachineRamm();
            await WaitForSecondAsync(RamTime);
            SendLetterInsideNet();
            await WaitForSecondAsync(NetTime);
            PlimboNetDown();
            (letter.LocalPosition, letter.Scale) = (letterInitialPos, letterInitialScale);
        }
    }

    /// <summary>
    /// A quadratic curve from `p1` to `p3` that `p2` pulls down without being reached. Halfway, the
    /// letter is at a quarter of `p1`, half of `p2` and a quarter of `p3`: with heights of 0.9,
    /// -4.5 and -2.9, that is -2.75.
    /// </summary>
    private async Task SetPath(SceneObject letter, Vector2 p1, Vector2 p2, Vector2 p3)
    {
        const float GrownAt = 0.4f;
        var scale = letter.Scale;
        while (pathTime < 1)
        {
            pathTime = Math.Min(1, pathTime + Clock.Delta * PathSpeed);
            // Full size is reached at 0.4 of the path, after about 0.57 seconds, and the `Min`
            // holds it from there on.
            letter.Scale = Vector2.Lerp(scale, scaleAfterRelease, Math.Min(1, pathTime / GrownAt));
            letter.Position = Vector2.Lerp(Vector2.Lerp(p1, p2, pathTime), Vector2.Lerp(p2, p3, pathTime), pathTime);
            await Wait.NextFrame;
        }
    }

    public void SendLetterInsideNet()
    {
        net.rammedLetter.ScaleTo(scaleAfterRamm, FlightTime);
        audioManagerInstance.PlayAudioClip(net.hitSound);
        StartRoutine(() => TransportCorrectAnswer(net.rammedLetter, net.opening));
    }

    private async Task TransportCorrectAnswer(SceneObject letter, SceneObject target)
    {
        // Looked up before the flight, so that the letter belongs to the challenge in which it
        // took off.
        var caught = net.rammedLetterDestination[ChallengeId - 1];
        await letter.MoveTo(target.Position, FlightTime).Ease(Ease.Linear);
        (caught.Active, letter.Active) = (true, false);
        letter.Position = rammedLetterInitialPos;
    }
}
