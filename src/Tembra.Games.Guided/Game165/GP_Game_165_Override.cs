/*
 * Changes how right options leave: a single poof object is moved onto the option and triggered
 * while the option fades out. Its animator is set back by the Default trigger as each challenge
 * starts.
 */
namespace Tembra.Games.Guided.Game165;

/// <summary>A tap game whose right answer goes in a puff, where there are more than two options.</summary>
public sealed class GP_Game_165_Override : ChallengeController
{
    private const int FewestOptionsForPoof = 3;
    private const double PoofTime = 0.65;

    /// <summary>
    /// Needs an Animator that knows both triggers, Default and PlayPoof.
    /// </summary>
    public required SceneObject poof;

    public override PlayRules PlayRules { get; } = PlayRules.Forgiving with { ChallengeEndDelay = 0.7 };

    protected override void OnChallengeStarting(int challenge) => poof.Require<Animator>().SetTrigger("Default");

    protected override void FadeCorrectOptions()
    {
        // With one or two options nothing fades here.
        if (Options.Count < FewestOptionsForPoof)
            return;
        foreach (var option in Options.Where(option => option.IsCorrect))
        {
            poof.Position = option.interactionObject.Position;
            poof.Require<Animator>().SetTrigger("PlayPoof");
            FadeOutOptionSprites(option, PoofTime, 0);
        }
    }
}
