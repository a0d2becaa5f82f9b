using Tembra.Games.Sets.Zebras;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Sets.Ponds;

/// <summary>What the scenes of the pond questions share.</summary>
public static class PondStaging
{
    /// <summary>Pond slots whose zebras can be picked up.</summary>
    public static SceneObject[] Swimmers(this Paddock paddock, Func<Component> script)
    {
        var slots = paddock.Wading(Paddock.Water.Count);
        foreach (var slot in slots)
        {
            slot.Require<Collider>().Enabled = false;
            slot.Figure().Add(new BoxCollider { Size = new Vector2(Paddock.ZebraSize, Scenery.SmallestTarget) });
            slot.Figure().Add(script());
            Fx.Splash.Create(slot).PlaysOnEnable = true;
        }
        return slots;
    }

    /// <summary>Two clouds with numbers, which the manager fades in itself.</summary>
    public static void NumberClouds(this Stage stage)
    {
        stage.Effects.shouldOptionsFadeInOnStart = false;
        stage.Options(
            new()
            {
                Count = 2,
                On = Holders.Cloud,
                Size = new(3.4f, 2.5f),
                Layout = Layout.Row(y: 2.8f),
                Motion = Motions.Bob,
            }
        );
    }

    public static Line LeadIn(int count) =>
        new(
            $"Drag {Counted(count, Pictures.Zebra).English} into the water.",
            $"Arrastra {Counted(count, Pictures.Zebra).Spanish} al agua."
        );

    /// <summary>A child who pauses with only some of the zebras in the water is asked for the others.</summary>
    public static void PromptsForOthers(this StagedRound round, PondQuestionManager game)
    {
        for (var left = 1; left < game.zebraCount[round.Index]; left++)
        {
            var rest = left;
            round.PromptsInstead(Paddock.LeadMore(rest), when: () => game.IsShort(rest));
        }
    }

    /// <summary>A child who errs leads the zebras in once more before answering again.</summary>
    public static void LeadsThenAnswers(this StagedRound round, PondQuestionManager game, SceneObject pond)
    {
        Turn[] leading =
        [
            .. game
                .zebraStanding.Take(game.zebraCount[round.Index])
                .Select(zebra => new Turn(Move.Drag(zebra, pond))
                {
                    When = () => game.canDragZebra && game.timeLineControllerInstance.isTimelinePaused,
                }),
        ];
        var answer = round.Turns[0];
        round.Turns.Clear();
        round.Turns.AddRange([.. leading, answer with { WrongEndsIt = true }, .. leading, new Turn(answer.Right)]);
    }
}
