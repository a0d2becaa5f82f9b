namespace Tembra.Games.Challenge.Game666;

/// <summary>The balloons of the ending. Each lies in a parent that sways, beside the burst that it leaves.</summary>
public sealed class Game_666_BallonsDataHolder(SceneObject[] ballons)
{
    private readonly bool[] isPopped = new bool[ballons.Length];

    public AudioClip? balloonPopSound;

    public SceneObject[] Ballons => ballons;
    public required double AfterBallonPoppedJumpTime { get; init; }
    public bool BallonsAreInteractable { get; set; }

    public void ActivateAndDeactivateCollider(bool status) =>
        Array.ForEach(ballons, balloon => balloon.Require<Collider>().Enabled = status);

    public void SetPoppedBool(int iD) => isPopped[iD] = true;

    /// <summary>Whether all have popped, which also ends the popping.</summary>
    public bool JumpToEndGame()
    {
        if (isPopped.Contains(false))
            return false;
        ActivateAndDeactivateCollider(false);
        BallonsAreInteractable = false;
        return true;
    }
}
