/*
 * Lets a dropped option glide to the picture of its target and sparkle there. CarryToTarget starts
 * the glide, and FillTarget adds the sparkle to what the base class does.
 */
namespace Tembra.Games.Guided.Game206;

/// <summary>An option glides into its box, while a dog watches from the demonstration on.</summary>
public sealed class GP_Game_206_ChallengeController : GuidedDragController
{
    public required SceneObject dog;

    private bool dogIsActive;

    protected override void Demonstrate(int option)
    {
        base.Demonstrate(option);
        dogIsActive = true;
    }

    /// <summary>
    /// The |= can only switch the dog on, so before the demonstration its state stays as it is.
    /// </summary>
    protected override void OnLateUpdate() => dog.Active |= dogIsActive;

    protected override void OnCorrect(Answer answer)
    {
        // Outside the demonstration, the sparkle comes from FillTarget instead.
        if (!IsDemonstrating)
            return;
        PlayCorrectSound(answer);
        SparkleAt(PlaceOf(answer));
    }

    protected override void CarryToTarget(Answer answer) => GlideAndLand(answer, PlaceOf(answer), Vector2.One);

    protected override void FillTarget(Answer answer)
    {
        base.FillTarget(answer);
        SparkleAt(PlaceOf(answer));
    }

    private static Vector2 PlaceOf(Answer answer) => answer.Target!.spriteObject!.Position;
}
