namespace Tembra.Games.Challenge.Game517;

/// <summary>The pictures with which the middle shows one option.</summary>
public sealed record MiddleContainer(SceneObject[] midObj);

/// <summary>One challenge's scene.</summary>
/// <param name="shapes">Its pictures, the first of which holds the others.</param>
/// <param name="middleShapes">By option: what a skip fades.</param>
/// <param name="midObj">By option.</param>
public sealed record OppShapes(SceneObject[] shapes, SceneObject[] middleShapes, MiddleContainer[] midObj);

/// <summary>The things of the game, and where the child's choice stands.</summary>
public sealed class Game517ExtraNeed
{
    // By challenge.
    public required OppShapes[] oppShapes;
    public required Poof[] poofAnimator;

    /// <summary>What a wrong answer leaves in challenge 1.</summary>
    public required SceneObject[] opp1LeftObj;

    /// <summary>The rain on a right answer, and that on a wrong one.</summary>
    public required ParticleEmitter[] opp5Rain;
    public required Animator opp5CatAnimator;
    public required ParticleEmitter sparkle;
    public required AudioClip sparkleAudio;

    public required SceneObject greenButton;
    public bool greenButtonIsActive;

    /// <summary>An option has been chosen, and not yet judged.</summary>
    public bool optionIsSelected;
}
