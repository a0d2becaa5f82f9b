namespace Tembra.Games.Challenge.Game564;

/// <summary>
/// The girl and the boy, who raise their hands to be given things in a way that goes by the challenge.
/// </summary>
public sealed class SharingChildren(Animator girlChildAnimator, Animator boyChildAnimator)
{
    private readonly HashSet<Animator> handsUp = [];

    private Animator[] Both => [girlChildAnimator, boyChildAnimator];

    public static string Up(int challenge) => $"{challenge}_H_F_Up";

    public static string Down(int challenge) => $"{challenge}_H_F_Down";

    public static string Smile(int challenge) => challenge == 1 ? "Smile" : $"{challenge}_H_F_Smile";

    public void ChildAnimationPlay(string trigger) => Array.ForEach(Both, child => child.SetTrigger(trigger));

    /// <param name="animationId">0 for the girl, 1 for the boy.</param>
    public void PlayBounceAnimation(int animationId) => Both[animationId].SetTrigger("Bounce");

    /// <param name="only">The one child who is to do so; both, if not given.</param>
    public void RaiseHands(int challenge, SceneObject? only = null)
    {
        foreach (var child in Both.Where(child => only is null || child.Owner == only))
            if (handsUp.Add(child))
                child.SetTrigger(Up(challenge));
    }

    public void LowerHands(int challenge)
    {
        foreach (var child in Both.Where(handsUp.Remove))
            child.SetTrigger(Down(challenge));
    }
}
