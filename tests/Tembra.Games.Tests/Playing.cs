using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests;

/// <summary>
/// Moves that a child might make besides those of a game's answer key, and what the game makes of them.
/// </summary>
internal static class Playing
{
    private const double Settling = 0.7;
    private const double LongestFeedback = 30;

    /// <summary>A game that waits for its child in that round.</summary>
    public static Playtester At<T>(string scene, int round, out T game)
        where T : ChallengeController
    {
        var tester = new Playtester(scene);
        tester.PlayToTurn(round);
        game = (T)tester.Game;
        return tester;
    }

    /// <summary>A game that is not left when nobody touches it.</summary>
    public static Playtester Patient(string scene, Style style = Style.Perfect)
    {
        var tester = new Playtester(scene, style);
        tester.KeepOpen();
        return tester;
    }

    extension(Playtester tester)
    {
        /// <summary>Each answer as "result:option".</summary>
        public string Answers =>
            string.Join(' ', tester.Record.queAnsData.Select(answer => string.Join(':', answer.Values)));

        /// <summary>Each answer as "question:result".</summary>
        public string AnswersByRound =>
            string.Join(' ', tester.Record.queAnsData.Select(answer => $"{answer.Name[^1]}:{answer.Values[0]}"));

        /// <summary>Each question as "question:status".</summary>
        public string StatusesByRound =>
            string.Join(' ', tester.Record.oppProgress.Select(round => $"{round.ChallangeID}:{round.ChallengeStatus}"));

        /// <summary>One sign for each answer: 1 right, 0 wrong, - none.</summary>
        public string Results =>
            string.Concat(tester.Record.queAnsData.Select(answer => answer.Values[0] is "" ? "-" : answer.Values[0]));

        public int Successes => tester.Game.uniGameControllerInstance.successfullCompleteChallenges;

        /// <summary>Taps and looks at once, while everything still moves.</summary>
        public void Touch(SceneObject thing) => tester.Host.TapAt(Grip(thing));

        /// <summary>Drags and looks at once, while everything still moves.</summary>
        public void Pull(SceneObject thing, Vector2 to) => tester.Host.Drag(Grip(thing), Camera.WorldToStage(to));

        public void Tap(SceneObject thing)
        {
            tester.Touch(thing);
            tester.Host.Run(Settling);
        }

        public void Drag(SceneObject thing, Vector2 to)
        {
            tester.Host.Drag(Camera.WorldToStage(thing.Position), Camera.WorldToStage(to));
            tester.Host.Run(Settling);
        }

        public void Drag(int option, Vector2 to) => tester.Drag(tester.Game.OptionObject(option), to);

        public void Make(Move move)
        {
            if (move.Way is null)
                tester.Touch(move.Thing);
            else
                tester.Pull(move.Thing, move.Way()[^1]);
            tester.Host.Run(Settling);
        }

        /// <summary>Makes a move and hears out what the game says to it.</summary>
        public void Answer(Move move)
        {
            tester.Make(move);
            tester.HearOut();
        }

        /// <summary>Makes the same move again and again, each time when it is the child's turn.</summary>
        public void Repeat(Move move, int times)
        {
            for (var time = 0; time < times; time++)
            {
                tester.Host.RunUntil(() => tester.Course.AwaitsAnswer);
                tester.Make(move);
            }
        }

        /// <summary>Touches things one after another, each when it is the child's turn.</summary>
        public void TapInTurn(params SceneObject[] things)
        {
            foreach (var thing in things)
            {
                tester.Host.RunUntil(() => StaticGameValues.CanClickGameOptions);
                tester.Host.Tap(thing);
                tester.Host.Run(0.3);
            }
        }

        public void AwaitTurn() =>
            tester.Host.RunUntil(
                () => StaticGameValues.CanClickGameOptions && tester.Game.timeLineControllerInstance.isTimelinePaused,
                LongestFeedback
            );

        /// <summary>Lets the game finish what it has begun to say, until it waits again or is about to end.</summary>
        public void HearOut()
        {
            tester.Host.Run(Settling);
            tester.Host.RunUntil(() => tester.IsEnding || tester.Course.AwaitsAnswer, LongestFeedback);
            tester.Host.Run(Settling);
        }

        /// <summary>Touches nothing until the game has gone on to its next round or its ending.</summary>
        public void SitOutRound()
        {
            var round = tester.Game.ChallengeId;
            tester.Host.RunUntil(() => tester.Game.ChallengeId > round || tester.IsEnding, within: 60);
        }

        public SceneObject[] Options(bool right) => [.. tester.OptionsThatAre(right).Select(tester.Game.OptionObject)];

        public int[] OptionsThatAre(bool right) =>
            [
                .. tester
                    .Game.Options.Index()
                    .Where(option => option.Item.IsCorrect == right)
                    .Select(option => option.Index),
            ];

        public bool Rocks(SceneObject thing) =>
            Enumerable
                .Range(0, 5)
                .Any(_ =>
                {
                    tester.Host.Step();
                    return thing.Rotation != 0;
                });
    }

    private static Vector2 Grip(SceneObject thing) => Camera.WorldToStage(Move.Tap(thing).Grip);
}
