using Tembra.Games.Guided.Sets.Given;

namespace Tembra.Games.Guided.Game600;

/// <summary>The pictures of one challenge.</summary>
public sealed record GP_Game_600_Objects(Sprite Topstar, Sprite Bottomstar, Sprite Topdigits, Sprite Topanswer);

/// <summary>Two rows of stars and their sum, which fade in and out as one. The options have no frames.</summary>
public sealed class Override_GP_Game_600_ChallengeController : GivenController
{
    private const double MaterialFadeTime = 0.35;

    // By challenge.
    public required GP_Game_600_Objects[] oppObjects;

    public required int[] activeStars;
    public required SceneObject[] topstars;
    public required SceneObject[] bottomstars;
    public required SceneObject topEquation;
    public required SceneObject topAnswer;

    /// <summary>The parent of all that fades together.</summary>
    public required SceneObject fadeMaterial;

    /// <summary>Its children are the stars of which each challenge shows so many.</summary>
    public required SceneObject parentStarObj;

    public override PlayRules PlayRules { get; } =
        OneByOneRules with
        {
            DemoOption = 1,
            PressesInDemonstration = true,
            Mouths = Mouths.BySignal,
            Cheer = Cheer.Reward,
            ThirdWrongAnswer = GiveUpRule.PassedUnderChallenge,
        };

    public void FadeInMaterial()
    {
        SetActiveStarsInEachOpp();
        fadeMaterial.FadeTo(1, MaterialFadeTime);
    }

    public void FadeOutMaterial() => fadeMaterial.FadeTo(0, MaterialFadeTime);

    public void SetActiveStarsInEachOpp()
    {
        foreach (var (index, star) in parentStarObj.Children.Index())
            star.Active = index < activeStars[ChallengeId - 1];
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        fadeMaterial.Opacity = 0;
    }

    protected override void OnChallengeStarting(int challenge)
    {
        var pictures = oppObjects[challenge - 1];
        Array.ForEach(topstars, star => star.Picture().Sprite = pictures.Topstar);
        Array.ForEach(bottomstars, star => star.Picture().Sprite = pictures.Bottomstar);
        (topEquation.Picture().Sprite, topAnswer.Picture().Sprite) = (pictures.Topdigits, pictures.Topanswer);
    }
}
