/*
 * Carries the id, role and token that Credentials.Identify builds from a token, beside the fixed
 * texts for roles and sign-on services.
 */
namespace Tembra.Server.Accounts;

/// <summary>The signed-in user behind a request.</summary>
internal sealed record Caller(int Id, string Role, string Token);

internal static class Role
{
    public const string Teacher = "Teacher";
    public const string Parent = "Parent";
    public const string Admin = "Admin";
    public const string Child = "Child";
}

internal static class SignOnService
{
    public const string Clever = "clever";
    public const string ClassLink = "classlink";
}
