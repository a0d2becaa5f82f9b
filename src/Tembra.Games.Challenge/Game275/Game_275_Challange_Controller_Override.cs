namespace Tembra.Games.Challenge.Game275;

/// <summary>
/// A dog is happy at every right answer, whose marker goes as the challenge ends while the option stays.
/// </summary>
public sealed class Game_275_Challange_Controller_Override : ChallengeController
{
    public const string DogHappy = "doghappy";

    public required SceneObject dog;
    public required SceneObject[] sparkle;

    public override PlayRules PlayRules { get; } = PlayRules.Marked with { CelebrationTrigger = "Av_F_Celebration_1" };

    public void OnSparkleStart() => Array.ForEach(sparkle, glint => glint.Active = true);

    public void OnSparkleStop() => Array.ForEach(sparkle, glint => glint.Active = false);

    public void OnDogHappy() => dog.Require<Animator>().SetTrigger(DogHappy);

    protected override void OnCorrect(Answer answer) => OnDogHappy();

    protected override void FadeCorrectOptions() => HideMarks(option => option.IsCorrect);
}
