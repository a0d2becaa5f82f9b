using Tembra.Games.Guided.Sets.CubeBuilding;

namespace Tembra.Games.Guided.Game372;

/// <summary>
/// Taking away with cubes: in the last challenge the child lays one for every butterfly, and takes some off again.
/// </summary>
public sealed class GP_Game_372_ChallangeController : CubeBuildingController
{
    public const int LostBalloons = 5;

    /// <summary>Where the cubes that are taken off are dropped.</summary>
    public required SceneObject dummyCollider;

    /// <summary>What the child takes hold of on the table.</summary>
    public required SceneObject tableHandle;
    public required Sprite yellowFrame;
    public required IReadOnlyList<SceneObject> balloons;
    public required IReadOnlyList<SceneObject> pretzels;
    public required IReadOnlyList<SceneObject> eatedPretzels;
    public required IReadOnlyList<SceneObject> countingPretzels;

    /// <summary>Those that leave.</summary>
    public required IReadOnlyList<SceneObject> butterfly;

    /// <summary>The cubes of the row that are taken off, in order, and where each lies.</summary>
    public required IReadOnlyList<SceneObject> movableCubes;
    public required IReadOnlyList<Vector2> cubePos;

    /// <summary>The cubes taken off so far.</summary>
    public int counter;

    private bool canDragCubes;

    protected override bool IsSecondPhase => canDragCubes;

    public void SubtractCube() =>
        Fly(
            movableCubes[counter],
            cubeStartpos,
            () =>
            {
                movableCubes[counter++].Active = false;
                audioManagerInstance.PlayAudioClip(Sounds.Drop);
                if (counter < movableCubes.Count)
                    return;

                tableHandle.Active = dummyCollider.Active = false;
                EndPhase(Times.challangeAutoCompleteTime, isLast: true);
            }
        );

    public void MoveBackCubeToOrigibnalPos()
    {
        if (canDragCubes)
            Fly(movableCubes[counter], cubePos[counter], () => { });
        else
            MoveCubeHome();
    }

    /// <summary>Wiggles the card that is right in the first two challenges, which lies on the left.</summary>
    public new void WiggleRightOption() => Wiggles.Shake(leftCard[0].Parent);

    public void WiggleCubes(SceneObject cube) => Wiggles.Shake(cube);

    /// <summary>
    /// Each call fades the next stage of the challenge's pictures, and the last stage takes the cards along.
    /// </summary>
    public override void FadeOutOppObjets()
    {
        var (things, seconds) = (ChallengeId, count++) switch
        {
            (1, 0) => (balloons.Take(LostBalloons), 0.4),
            (1, _) => (balloons.Skip(LostBalloons), ObjectFadeTime),
            (2, 0) => (pretzels, 0.3),
            (2, 1) => (eatedPretzels, 0.3),
            (2, _) => (countingPretzels, ObjectFadeTime),
            _ => ([.. butterfly, .. ansCube], ObjectFadeTime),
        };
        FadeEach(things, 0, seconds);
        if (seconds == ObjectFadeTime)
            FadeCards(0, seconds);
    }

    protected override void OnChallengeStarting(int challenge)
    {
        base.OnChallengeStarting(challenge);
        leftCard[0].Picture().Sprite = yellowFrame;
    }

    protected override SpriteRenderer FrameOf(OptionDataContainer option) =>
        (option == Options[0] ? leftCard : rightCard)[0].Picture();

    protected override void OnCubeAdded()
    {
        if (cubeCount < ansCube.Count)
            return;

        canDragCubes = dummyCollider.Active = tableHandle.Active = true;
        EndPhase(Times.challangeFailedPromptTime, isLast: false);
    }
}
