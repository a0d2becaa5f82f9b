/*
 * Steps an addition game through three challenges, and splits the last one into two phases of
 * laying cubes. ChallengeId picks the picture and the row of cubes that the fades and wiggles work
 * on, so the same methods serve each challenge. OnCubeAdded watches the cube count and ends a
 * phase when the first group, or the whole row, is complete.
 */
using Tembra.Games.Guided.Sets.CubeBuilding;

namespace Tembra.Games.Guided.Game371;

/// <summary>
/// Adding with cubes: in the last challenge the child lays one for every cat, and then one for every dog.
/// </summary>
public sealed class GP_Game_371_ChallangeController : CubeBuildingController
{
    public const int Cats = 7;

    // The pictures of the three challenges, and the cubes that go with them.
    public required SceneObject fruits;
    public required SceneObject vehicles;
    public required SceneObject animals;
    public required IReadOnlyList<SceneObject> opp1TableCubes;
    public required IReadOnlyList<SceneObject> opp2TableCubes;
    public required IReadOnlyList<SceneObject> opp3TableCubes;

    /// <summary>By challenge.</summary>
    public required IReadOnlyList<SceneObject> oppCubesParent;

    private bool canDragCats;

    protected override bool IsSecondPhase => canDragCats;
    private SceneObject Picture =>
        ChallengeId switch
        {
            1 => fruits,
            2 => vehicles,
            _ => animals,
        };
    private IReadOnlyList<SceneObject> TableCubes =>
        ChallengeId switch
        {
            1 => opp1TableCubes,
            2 => opp2TableCubes,
            _ => opp3TableCubes,
        };

    public void MoveBackCubeToOriginalPos() => MoveCubeHome();

    public void WiggleCorrectOption() => Wiggles.Shake(leftCard[0].Parent);

    /// <summary>Wiggles the next cube of the row, as it is counted.</summary>
    public void CubeWiggle() => Wiggles.Shake(TableCubes[count++ % TableCubes.Count]);

    public void FadeInOpp2and3() => Fade(Picture, 1, 0);

    public override void FadeOutOppObjets()
    {
        FadeEach([Picture, .. TableCubes], 0, ObjectFadeTime);
        if (ChallengeId == BuildingChallenge)
            Fade(table, 0, ObjectFadeTime);
        FadeCards(0, ObjectFadeTime);
    }

    protected override void OnChallengeStarting(int challenge)
    {
        base.OnChallengeStarting(challenge);
        // Picture follows ChallengeId and not the parameter, so ChallengeId must already be this
        // challenge when the pictures are switched.
        foreach (var picture in (SceneObject[])[fruits, vehicles, animals])
            picture.Active = picture == Picture;
        (leftCard[0].Active, leftCard[1].Active, oppCubesParent[challenge - 1].Active) = (true, false, true);
    }

    protected override void OnCorrect(Answer answer)
    {
        // Swaps the first frame for the second on the card that was answered: the right-hand card
        // in the building challenge, the left-hand one otherwise.
        var card = ChallengeId == BuildingChallenge ? rightCard : leftCard;
        (card[0].Active, card[1].Active) = (false, true);
    }

    protected override void OnCubeAdded()
    {
        // With seven cats and a row of nine, cube 7 opens the second phase and cube 9 ends the
        // last one. The flag is set before EndPhase, so IsSecondPhase is already true there, and
        // |= keeps it true for cubes 8 and 9.
        canDragCats |= cubeCount == Cats;
        if (cubeCount == ansCube.Count)
            EndPhase(Times.challengeSpecialAnimTime, isLast: true);
        else if (cubeCount == Cats)
            EndPhase(Times.challangeFailedPromptTime, isLast: false);
    }
}
