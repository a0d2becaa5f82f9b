using Tembra.Art.Things;

namespace Tembra.App.Hub.Staging;

/// <summary>The pink hand that shows the child where to go next.</summary>
public static class GuidingHand
{
    private const double FadeTime = 0.35;

    /// <summary>The captions would cover a hand that points lower.</summary>
    private const float LowestTip = -1.9f;

    private static readonly AnimationClip Poke = new AnimationClip("Poke", 1, ClipEnd.Loop).Move(
        "",
        (0, 0, 0),
        (0.5f, 0.12f, -0.3f),
        (1, 0, 0)
    );

    public static SceneObject PointAt(HubStage stage, Vector2 place)
    {
        var hand = stage.Picture("Pink Hand", Controls.PinkHand, 0, 0, SortingLayer.UI);
        hand.Position = place with { Y = Math.Max(place.Y, LowestTip) };
        (hand.Opacity, hand.Require<SpriteRenderer>().Order) = (0, 1);
        hand.Add(new Animator { States = new AnimationSet(Poke) });
        hand.FadeTo(1, FadeTime);
        return hand;
    }
}
