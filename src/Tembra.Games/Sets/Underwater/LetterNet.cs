namespace Tembra.Games.Sets.Underwater;

/// <summary>
/// The animators of one challenge: its letters in the order of the options, and the jellyfish that hold them.
/// </summary>
public sealed record AlphabetAniHolder(Animator[] alphabet, Animator[] jellyfish);

/// <summary>What a <see cref="LetterNetController"/> works with. The lists have an entry for each challenge.</summary>
public sealed class LetterNet
{
    public required AlphabetAniHolder[] alphabetAnim;
    public required SceneObject[] bubbles;

    /// <summary>Stands in for the right letter from the machine to the net.</summary>
    public required SceneObject rammedLetter;

    /// <summary>The letter that lies in the net once its flight is over.</summary>
    public required SceneObject[] rammedLetterDestination;

    /// <summary>Where a rammed letter flies to.</summary>
    public required SceneObject opening;
    public required AudioClip hitSound;
    public required SpriteRenderer middleGrass;

    /// <summary>Raises and lowers the host's net.</summary>
    public required Animator drPlimo;
    public required Animator avatarMachine;
}
