namespace Tembra.Games.Guided.Game069;

/// <summary>
/// A drag game of three challenges, whose later answers shrink and glide to fixed points of the picture.
/// </summary>
public sealed class GP_Game_069_ChallengeController : GuidedDragController
{
    public const int Challenges = 3;

    public override PlayRules PlayRules { get; } =
        PlayRules.GuidedDrag with
        {
            DemoOption = 0,
            RecordsDropTwice = true,
        };

    /// <summary>Where a challenge's answer glides to, and the scale that it has there.</summary>
    public static (Vector2 Point, Vector2 Scale)? LandingIn(int challenge) =>
        challenge switch
        {
            2 => (new(0.72f, 3.76f), new(0.4f, 0.4f)),
            3 => (new(4.15f, 0.77f), new(0.52f, 0.6f)),
            _ => null,
        };

    /// <summary>The picture of the answer in its place.</summary>
    private SceneObject Placed => Options[0].targetObjData[0].spriteObject!;

    public void ActivateHouseAnsSparkleFor1()
    {
        Placed.Active = true;
        SparkleAt(Placed.Position);
        audioManagerInstance.PlaySfxAudios(true);
    }

    public void DeactivateOptionObj() => OptionObject(0).Active = false;

    protected override Task ShowAnswer() => FillPlaces();

    /// <summary>Whoever has moved in stays.</summary>
    protected override void ClearOptions() => FadeAllOptions(SkipFadeTime);

    protected override void CarryToTarget(Answer answer)
    {
        var (point, scale) = LandingIn(ChallengeId)!.Value;
        GlideAndLand(answer, point, scale);
    }

    protected override void FillTarget(Answer answer)
    {
        base.FillTarget(answer);
        DeactivateOptionObj();
        SparkleAt(Placed.Position);
    }
}
