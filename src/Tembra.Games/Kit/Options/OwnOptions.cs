namespace Tembra.Games.Kit.Options;

/// <summary>One answer of one round, and where its option goes.</summary>
public sealed record Seat(StagedRound Round, Choice Choice, int Index, Vector2 At)
{
    public Hue Hue => Hue.At(OptionStaging.HuesApart * Round.Number + Index);
}

/// <summary>For the check-ups whose controllers expect options that are built in a way of their own.</summary>
public static class OwnOptions
{
    /// <summary>Counted round the places, this moves the right answer about among two options or three.</summary>
    private static readonly int[] RightPlaces = [0, 5, 1, 2, 3, 4];

    /// <summary>Offers each round's answers to be tapped, on the things that the scene makes for them.</summary>
    public static void OfferOwn(this Stage stage, Vector2[] places, Func<Seat, SceneObject> make)
    {
        stage.HowToPlay ??= Patter.TapIt;
        foreach (var round in stage.Rounds)
        {
            var right = (RightPlaces[round.Index % RightPlaces.Length] + stage.Scene.Number) % places.Length;
            var choices = round.Lesson.Wrong.Take(places.Length - 1).ToList();
            choices.Insert(right, round.Lesson.Right[0]);
            foreach (var (index, choice) in choices.Index())
            {
                var thing = make(new Seat(round, choice, index, places[index]));
                var option = round.Offer(thing, choice, index == right);
                option.Data.overrideFadingSprites = [.. thing.Tree()];
            }
            round.Turns.Add(new Turn(Move.Tap(round.Right.Object), Move.Tap(round.Options[right == 0 ? 1 : 0].Object)));
        }
    }

    /// <summary>
    /// Gives a bare picture the collider and the script of an option, unless it has them from an earlier round.
    /// </summary>
    public static void EquipAtRunTime(this OptionDataContainer option)
    {
        var thing = option.interactionObject;
        if (option.interactionOptionData.optionId >= 0 && thing.Get<InteractionManager>() is null)
            thing.Touchable().Add(new InteractionManager());
    }
}
